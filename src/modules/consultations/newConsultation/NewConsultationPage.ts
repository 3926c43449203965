import { ConsultationPhotos } from '@/collections/consultationPhotos';
import type { PageModule } from '@/lib/PageView';
import { AnalyticsManager } from '@/util/AnalyticsManager';
import { NewConsultationView } from './NewConsultationView';

export default {
  onCreate({ id, assignment_type }) {
    AnalyticsManager.event('chat-consultation', 'new', id ? String(id) : undefined);
    const collection = new ConsultationPhotos();
    return new NewConsultationView({ collection, expert: id, assignmentType: assignment_type }).renderPage();
  },
} satisfies PageModule;
