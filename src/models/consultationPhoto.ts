import { Model } from '@/lib/framework';
import type { Photo } from '@/util/cameramanager';

/** A photo chosen for a consultation. */
export class ConsultationPhoto extends Model<Photo> {
  override defaults(): Photo {
    return { uri: '' };
  }
}
