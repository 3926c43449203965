import { CreatePasswordView } from './CreatePasswordView';

export default () => new CreatePasswordView();
