import { NotFoundView } from '@/views/notFound/NotFoundView';

export default () => new NotFoundView();
