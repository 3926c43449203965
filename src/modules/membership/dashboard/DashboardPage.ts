import { MembershipDashboardView } from './MembershipDashboardView';

export default () => new MembershipDashboardView();
