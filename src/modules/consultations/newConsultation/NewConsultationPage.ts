import { ConsultationPhotos } from '@/collections/consultationPhotos';
import type { PageParams } from '@/lib/PageView';
import { AnalyticsManager } from '@/util/AnalyticsManager';
import { NewConsultationView } from './NewConsultationView';

export default ({ id, assignment_type }: PageParams) => {
  AnalyticsManager.event('chat-consultation', 'new', id ? String(id) : undefined);
  const collection = new ConsultationPhotos();
  return new NewConsultationView({ collection, expert: id, assignmentType: assignment_type });
};
