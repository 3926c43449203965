import { config } from '@/config';
import { CartModel } from '@/shared/models/CartModel';

/** Whether this checkout has the step that asks for pets and vets. */
export const hasPrescriptionStep = (): boolean => config.toggleConfig.RX && CartModel.hasRXItems() > 0;
