import { Collection } from '@/lib/framework';
import { ConsultationPhoto } from '@/models/consultationPhoto';

/** The photos that an owner adds in the form for a new consultation. */
export class ConsultationPhotos extends Collection<ConsultationPhoto> {
  override preinitialize(): void {
    this.model = ConsultationPhoto;
  }
}
