import { CartModel } from '@/shared/models/CartModel';

/**
 * Whether the cart contains products that only customers with an account can order: prescription products or
 * auto-deliveries.
 */
export const needsAccount = (): boolean => CartModel.hasRXItems() > 0 || CartModel.hasAutoDeliveryItems() > 0;
