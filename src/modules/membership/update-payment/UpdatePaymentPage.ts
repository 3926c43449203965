import { UpdatePaymentMethodView } from './UpdatePaymentMethodView';

export default () => new UpdatePaymentMethodView();
