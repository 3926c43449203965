import { ResetPasswordView } from '@/views/password/ResetPasswordView';

export default () => new ResetPasswordView();
