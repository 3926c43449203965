import { ServiceDownView } from '@/views/serviceDown/ServiceDownView';

export default () => new ServiceDownView();
