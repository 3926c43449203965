import { RegisterView } from '@/views/register/RegisterView';

export default () => new RegisterView();
