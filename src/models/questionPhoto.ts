import { Model } from '@/lib/framework';
import type { Photo } from '@/util/cameramanager';

interface ChosenPhoto extends Photo {
  /** The id of the question that the photo was uploaded to. For another question it has to be uploaded again. */
  questionId?: number;
}

export class QuestionPhoto extends Model<ChosenPhoto> {
  override defaults(): ChosenPhoto {
    return { uri: '' };
  }
}
