import { Brindlo } from '@/brindlo';
import { PetGalleryCollection } from '@/collections/petGallery';
import { config } from '@/config';
import type { View } from '@/lib/framework';
import { PageView } from '@/lib/PageView';
import { format } from '@/lib/utilities';
import bioSection from '@/modules/profile/shared/bio.html?template';
import { collapseBio } from '@/modules/profile/shared/collapseBio';
import type { PetModel } from '@/shared/models/PetModel';
import { GalleryView } from '@/views/GalleryView';
import { PhotoViewerView } from '@/views/PhotoViewerView';
import { HealthView } from './HealthView';
import { InsuranceView } from './InsuranceView';
import page from './petProfileTemplate.html?template';
import '@/modules/profile/shared/profile.scss';
import './petProfile.scss';

/** The page of a pet: its picture, facts, health records, insurance and photos. Only the owner can change them. */
export class PetProfileView extends PageView<PetModel> {
  private parts: View[] = [];
  private health?: HealthView;
  private insurance?: InsuranceView;

  override initialize(): void {
    this.listenTo(this.model, 'sync', () => this.render());
  }

  private get isPublic(): boolean {
    return !this.model.isOwn;
  }

  override load(): void {
    this.hasLoaded(this.model.fetch());
  }

  override render(): this {
    const { model, isPublic, insurance } = this;
    const { addBreakLines } = Brindlo;
    const openTab = this.health?.openTab;
    // An insurance form with typed text stays, because the owner can fill it in while the health records are refreshed.
    // Without typed text, it could show an insurance that the owner has changed on another page since.
    const staysOpen = insurance?.isOpen && this.hasTypedText();
    if (staysOpen) insurance.$el.detach();
    for (const part of this.parts) part.remove();
    this.$content.html(page({ ...model.for_template(), isPublic, addBreakLines, bioSection }));
    collapseBio(this.$el);

    // The service sends no `summary` to people who may not see the pet's health records.
    this.health = model.get('summary') && this.makeHealth(openTab);
    const picture = new PhotoViewerView({ scope: this.$('#profilePicture') });
    const parts = [this.health, picture, this.makeGallery()];
    this.parts = parts.filter((part) => !!part).map((part) => this.own(part));
    if (staysOpen) this.$('.module__petInsurance').replaceWith(insurance.el);
    else if (!isPublic) {
      insurance?.remove();
      this.insurance = this.own(this.makeInsurance());
    }
    return this.announce();
  }

  private makeHealth(openTab?: string): HealthView {
    const { model, isPublic } = this;
    const health = new HealthView({ model, el: this.$('.petHealth')[0]!, isPublic, openTab }).render();
    this.listenTo(health, 'refresh', async (request: JQueryXHR) => {
      // The page has been drawn again, so the focus moves to the new refresh button.
      if (await this.hasLoaded(request)) this.$('.refresh').trigger('focus');
    });
    return health;
  }

  private makeInsurance(): InsuranceView {
    const insurance = new InsuranceView({
      model: this.model,
      el: this.$('.module__petInsurance')[0]!,
    }).render();
    this.listenTo(insurance, 'saved', () => this.load());
    return insurance;
  }

  private makeGallery(): GalleryView {
    const { isPublic } = this;
    const collection = new PetGalleryCollection(this.model.id);
    const gallery = new GalleryView({
      el: this.$('.profile__info__gallery'),
      collection,
      isPublic,
      addPhotoUrl: format(config.urls.pets.galleryaddphoto, this.model.id),
      clearUrl: collection.url(),
    });
    gallery.initGallery(!isPublic);
    collection.fetch();
    return gallery;
  }
}
