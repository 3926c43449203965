import { CartModel } from '@/shared/models/CartModel';

/** Prescriptions and repeat deliveries are for people with an account. */
export const needsAccount = (): boolean => CartModel.hasRXItems() > 0 || CartModel.hasAutoDeliveryItems() > 0;
