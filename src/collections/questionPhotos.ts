import { Collection } from '@/lib/framework';
import { QuestionPhoto } from '@/models/questionPhoto';

declare global {
  /** The photos of the pending question. They are kept in memory only, so a reload of the page loses them. */
  var questionPictures: QuestionPhotos | undefined;
}

/** The photos that an owner adds in the form for a new question. */
export class QuestionPhotos extends Collection<QuestionPhoto> {
  override preinitialize(): void {
    this.model = QuestionPhoto;
  }
}
