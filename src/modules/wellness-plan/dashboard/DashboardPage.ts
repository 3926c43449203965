import { DashboardView } from './DashboardView';

export default () => new DashboardView();
