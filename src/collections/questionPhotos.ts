import { Collection } from '@/lib/framework';
import { QuestionPhoto } from '@/models/questionPhoto';

declare global {
  /** The photos for the question that the owner is asking. They are only in memory, so a reload loses them. */
  var questionPictures: QuestionPhotos | undefined;
}

/** The photos that an owner adds in the form for a new question. */
export class QuestionPhotos extends Collection<QuestionPhoto> {
  override preinitialize(): void {
    this.model = QuestionPhoto;
  }
}
