import { BecomeAnExpertView } from './BecomeAnExpertView';

export default () => new BecomeAnExpertView();
