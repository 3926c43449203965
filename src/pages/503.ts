import { ServiceDownView } from '@/views/serviceDown/ServiceDownView';

export default { onCreate: () => new ServiceDownView().renderPage() };
