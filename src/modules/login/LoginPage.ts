import { LoginView } from './LoginView';

export default () => new LoginView();
