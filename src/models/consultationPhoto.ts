import { Model } from '@/lib/framework';
import type { Photo } from '@/util/cameramanager';

export class ConsultationPhoto extends Model<Photo> {
  override defaults(): Photo {
    return { uri: '' };
  }
}
