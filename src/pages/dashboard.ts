import { DashboardView } from '@/modules/expert/dashboard/DashboardView';

export default () => new DashboardView();
