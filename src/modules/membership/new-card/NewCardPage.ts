import { MembershipNewCardView } from './MembershipNewCardView';

export default () => new MembershipNewCardView();
