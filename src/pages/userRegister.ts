import { EmailRegisterView } from '@/views/user/EmailRegisterView';

export { RegisterService as registerService } from '@/util/RegisterService';

export default () => new EmailRegisterView();
