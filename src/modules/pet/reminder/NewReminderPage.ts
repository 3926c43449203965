import type { PageParams } from '@/lib/PageView';
import { NewReminderView } from './NewReminderView';

export default ({ id }: PageParams) => new NewReminderView(id!);
