import { config } from '@/config';
import { CartModel } from '@/shared/models/CartModel';

/** Whether the checkout has the step that asks for the pet and the vet of prescription products. */
export const hasPrescriptionStep = (): boolean => config.toggleConfig.RX && CartModel.hasRXItems() > 0;
