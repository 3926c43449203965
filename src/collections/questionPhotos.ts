import { Collection } from '@/lib/framework';
import { QuestionPhoto } from '@/models/questionPhoto';

declare global {
  /** The photos of the question on its way; they are gone after a reload. */
  var questionPictures: QuestionPhotos | undefined;
}

/** The photos of a question form. */
export class QuestionPhotos extends Collection<QuestionPhoto> {
  override preinitialize(): void {
    this.model = QuestionPhoto;
  }
}
