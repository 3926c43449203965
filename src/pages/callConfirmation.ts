import type { PageParams } from '@/lib/PageView';
import { Call } from '@/models/call';
import { CallConfirmationView } from '@/modules/consultations/payment/CallConfirmationView';

export default ({ id }: PageParams) => new CallConfirmationView({ model: new Call({ id }) });
