import { type Collection, View } from '@/lib/framework';
import type { QuestionPhoto } from '@/models/questionPhoto';
import photo from './questionPhoto.html?template';

/** A photo in a question form, with a button to remove it. */
export class QuestionPhotoView extends View<QuestionPhoto> {
  /** All photos in the form. */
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
