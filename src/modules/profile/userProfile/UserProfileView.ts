import { Brindlo } from '@/brindlo';
import { PageView } from '@/lib/PageView';
import type { Member } from '@/models/member';
import { PetsCollection } from '@/shared/collections/PetsCollection';
import { TokenManager } from '@/tokenmanager';
import { PetManager } from '@/util/PetManager';
import { GalleryView } from '@/views/GalleryView';
import { PhotoViewerView } from '@/views/PhotoViewerView';
import { PetsListView } from '@/views/petsList';
import bioSection from '../shared/bio.html?template';
import { collapseBio } from '../shared/collapseBio';
import publicHead from '../shared/publicHead.html?template';
import { PublicGalleryCollection } from './PublicGalleryCollection';
import page from './userProfile.html?template';
import '../shared/profile.scss';
import '@/views/picture.scss';

/** The public profile of a pet owner. */
export class UserProfileView extends PageView<Member> {
  pets!: PetsCollection;

  override preinitialize(): void {
    this.events = { 'click .e-refresh-pets': this.refreshPetsList };
  }

  override initialize(): void {
    this.listenTo(this.model, 'sync', () => this.render());
  }

  override load(): void {
    this.hasLoaded(this.model.fetch());
  }

  override render(): this {
    const { addBreakLines } = Brindlo;
    this.$content.html(page({ ...this.model.for_template(), addBreakLines, bioSection, publicHead }));
    collapseBio(this.$el);
    this.own(new PhotoViewerView({ scope: this.$('#profilePicture') }));
    this.showGallery();
    this.showPets();
    return this.announce();
  }

  private showGallery(): void {
    const collection = new PublicGalleryCollection({ id: this.model.id });
    const el = this.$('.profile__info__gallery');
    const gallery = this.own(new GalleryView({ el, collection, isPublic: true }));
    gallery.initGallery(false);
    collection.fetch();
  }

  private showPets(): void {
    this.pets = new PetsCollection();
    this.pets.isPublic = true;
    this.pets.userId = this.model.id;
    this.own(new PetsListView({ viewElement: this.$('.e-my-pets'), collection: this.pets }));
    this.pets.fetch();
  }

  refreshPetsList(event: JQuery.Event): void {
    event.preventDefault();
    PetManager.cleanPetsRelatedCache(this.model.id);
    const data = { refresh: 'true', access_token: TokenManager.getToken() };
    this.hasLoaded(this.pets.fetch({ cache: false, data }));
  }
}
