import type { PageModule } from '@/lib/PageView';
import { Labwork } from '@/models/labwork';
import { LabworkView } from '@/modules/medical/labworks/LabworkView';

export default {
  onCreate: ({ id }) => new LabworkView({ model: new Labwork({ id }) }).renderPage(),
} satisfies PageModule;
