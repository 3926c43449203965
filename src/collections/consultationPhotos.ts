import { Collection } from '@/lib/framework';
import { ConsultationPhoto } from '@/models/consultationPhoto';

/** The photos of a consultation's form. */
export class ConsultationPhotos extends Collection<ConsultationPhoto> {
  override preinitialize(): void {
    this.model = ConsultationPhoto;
  }
}
