import { SubmitClaimView } from './SubmitClaimView';

export default () => new SubmitClaimView();
