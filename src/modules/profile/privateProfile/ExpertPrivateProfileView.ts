import { Brindlo } from '@/brindlo';
import { GalleryCollection } from '@/collections/gallery';
import { api } from '@/lib/api';
import { PageView } from '@/lib/PageView';
import type { Profile } from '@/models/profile';
import { Stats } from '@/models/stats';
import { GalleryView } from '@/views/GalleryView';
import { PhotoViewerView } from '@/views/PhotoViewerView';
import bioSection from '../shared/bio.html?template';
import { collapseBio } from '../shared/collapseBio';
import expertStats from '../shared/expertStats.html?template';
import { formatPhone } from '../shared/phoneNumbers';
import practice from '../shared/practice.html?template';
import publicHead from '../shared/publicHead.html?template';
import page from './expertPrivateProfile.html?template';
import '../shared/profile.scss';

/** The profile page of the signed-in expert, who can add and delete photos here, and open the dashboard. */
export class ExpertPrivateProfileView extends PageView<Profile> {
  dashboard!: Stats;

  override preinitialize(): void {
    this.events = { 'click .e-dashboard-button': this.loadDashboard };
  }

  override initialize(): void {
    this.dashboard = new Stats();
  }

  override async load(): Promise<void> {
    const profile = this.model.fetch();
    const stats = this.dashboard.fetch();
    if (await this.hasLoaded(profile, stats)) this.render();
  }

  override render(): this {
    const stats = this.dashboard.get('expert_stats');
    const { formatText } = Brindlo;
    const parts = { bioSection, expertStats, formatPhone, practice, publicHead };
    this.$content.html(page({ ...this.model.for_template(), ...parts, stats, formatText }));
    collapseBio(this.$el);
    this.own(new PhotoViewerView({ scope: this.$('#profilePicture') }));
    this.showGallery();
    return this.announce();
  }

  private showGallery(): void {
    const { kind } = this.model;
    const collection = new GalleryCollection(kind);
    const gallery = this.own(
      new GalleryView({
        el: this.$('.profile__info__gallery'),
        collection,
        addPhotoUrl: api`/api/${kind}/me/gallery/photos/add.json`,
        clearUrl: collection.url(),
      }),
    );
    gallery.initGallery(true);
    collection.fetch();
  }

  loadDashboard(): void {
    app.navigate('/dashboard/');
  }
}
