import { ExpertRegisterView } from './ExpertRegisterView';

export default () => new ExpertRegisterView();
