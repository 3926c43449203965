import { MembershipThankYouView } from './MembershipThankYouView';

export default () => new MembershipThankYouView();
