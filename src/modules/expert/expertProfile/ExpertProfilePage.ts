import type { PageParams } from '@/lib/PageView';
import { Styler } from '@/models/styler';
import { StylerProfileView } from './StylerProfileView';

export default ({ id }: PageParams) => new StylerProfileView({ model: new Styler({ id }) });
