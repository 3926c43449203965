import type { PageParams } from '@/lib/PageView';
import { Labwork } from '@/models/labwork';
import { LabworkView } from '@/modules/medical/labworks/LabworkView';

export default ({ id }: PageParams) => new LabworkView({ model: new Labwork({ id }) });
