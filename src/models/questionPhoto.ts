import { Model } from '@/lib/framework';
import type { Photo } from '@/util/cameramanager';

interface ChosenPhoto extends Photo {
  /** The question that has it at the own API; another one gets it anew. */
  questionId?: number;
}

/** A photo chosen for a question. */
export class QuestionPhoto extends Model<ChosenPhoto> {
  override defaults(): ChosenPhoto {
    return { uri: '' };
  }
}
