import { Model } from '@/lib/framework';
import type { Photo } from '@/util/cameramanager';

/** A photo chosen for a question. */
export class QuestionPhoto extends Model<Photo> {
  override defaults(): Photo {
    return { uri: '' };
  }
}
