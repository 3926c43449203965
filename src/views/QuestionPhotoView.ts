import { type Collection, View } from '@/lib/framework';
import type { QuestionPhoto } from '@/models/questionPhoto';
import photo from './questionPhoto.html?template';

/** One photo of a question form, with the way to take it off again. */
export class QuestionPhotoView extends View<QuestionPhoto> {
  /** The form's list. */
  declare collection: Collection<QuestionPhoto>;

  override preinitialize(): void {
    this.tagName = 'li';
    this.className = 'e-photo-item attachMedia__photo';
    this.template = photo;
    this.events = { 'click .e-remove-image': this.removePhoto };
  }

  override render(): this {
    super.render();
    this.$el.css('background-image', `url("${this.model.get('uri')}")`);
    return this;
  }

  removePhoto(event: JQuery.Event): void {
    event.preventDefault();
    this.collection.remove(this.model);
  }
}
