import { ForgotPasswordView } from '@/views/password/ForgotPasswordView';

export default () => new ForgotPasswordView();
