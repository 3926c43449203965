import { Brindlo } from '@/brindlo';
import { PageView } from '@/lib/PageView';
import type { Styler } from '@/models/styler';
import bioSection from '@/modules/profile/shared/bio.html?template';
import { collapseBio } from '@/modules/profile/shared/collapseBio';
import expertStats from '@/modules/profile/shared/expertStats.html?template';
import { formatPhone } from '@/modules/profile/shared/phoneNumbers';
import practice from '@/modules/profile/shared/practice.html?template';
import publicHead from '@/modules/profile/shared/publicHead.html?template';
import { SocialLinksComponent } from '@/shared/views/socialLinksComponent/SocialLinksComponent';
import { HelpLayerManager } from '@/util/helpLayerManager';
import { SeoManager } from '@/util/SeoManager';
import { UserManager } from '@/util/UserManager';
import { GalleryView } from '@/views/GalleryView';
import { PhotoViewerView } from '@/views/PhotoViewerView';
import { ExpertWrittenContentComponent } from '../components/ExpertWrittenContentComponent/ExpertWrittenContentComponent';
import { consultationOffer } from './consultationOffer';
import page from './expertProfile.html?template';
import { PublicGalleryCollection } from './PublicGalleryCollection';
import '@/modules/profile/shared/profile.scss';
import '@/views/picture.scss';
import './expertProfile.scss';

const parts = { bioSection, expertStats, formatPhone, practice, publicHead };

/** The public profile of an expert, with links to ask for a consultation or an appointment. */
export class StylerProfileView extends PageView<Styler> {
  override preinitialize(): void {
    this.events = { 'click .ask-me-button-help': this.showHelp };
  }

  override async load(): Promise<void> {
    if (await this.hasLoaded(this.model.fetch())) this.render();
  }

  override render(): this {
    this.writeHead();
    const { formatText } = Brindlo;
    const offer = consultationOffer(Number(this.model.get('new_thread_price')));
    const { canConsult } = this;
    this.$content.html(page({ ...this.model.for_template(), ...parts, ...offer, canConsult, formatText }));
    collapseBio(this.$el);
    this.own(new PhotoViewerView({ scope: this.$('#profilePicture') }));
    this.renderSocialLinks();
    this.showGallery();
    this.showWrittenContent();
    return this.announce();
  }

  /** Whether the page offers a consultation. Experts and the reviewer account (`isUserMordor`) can't ask for one. */
  private get canConsult(): boolean {
    return this.model.get('enabled') !== false && !UserManager.isExpert() && !UserManager.isUserMordor();
  }

  private writeHead(): void {
    const { enabled, first_name, last_name, bio } = this.model.attributes;
    SeoManager.indexPage(enabled, true);
    SeoManager.setTitle(`${first_name} ${last_name}`);
    SeoManager.setDescription(bio);
  }

  private renderSocialLinks(): void {
    const el = this.$('.expertProfile__links');
    this.own(new SocialLinksComponent({ expert: this.model.attributes, el })).render();
  }

  private showGallery(): void {
    const collection = new PublicGalleryCollection({ id: this.model.id });
    const el = this.$('.profile__info__gallery');
    this.own(new GalleryView({ el, collection, isPublic: true })).initGallery(false);
    collection.fetch();
  }

  private showWrittenContent(): void {
    const el = this.$('.expert-written-content');
    this.own(new ExpertWrittenContentComponent({ model: this.model, el })).render();
  }

  showHelp(): void {
    HelpLayerManager.showExpertHelpLayer();
  }
}
