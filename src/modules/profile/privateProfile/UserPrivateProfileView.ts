import { Memberships } from '@/collections/memberships';
import { config } from '@/config';
import { PageView } from '@/lib/PageView';
import { t } from '@/lib/phrases';
import type { Profile } from '@/models/profile';
import { UserManager } from '@/util/UserManager';
import { OwnPetsView } from '@/views/OwnPetsView';
import tile from '../shared/tile.html?template';
import { ProfilePictureView } from '../shared/views/ProfilePictureView';
import page from './userPrivateProfile.html?template';
import '../shared/profile.scss';

/** The profile page of the signed-in owner, with links to the parts of the account, and the pets. */
export class UserPrivateProfileView extends PageView<Profile> {
  memberships!: Memberships;
  picture!: ProfilePictureView;
  pets?: OwnPetsView;

  override initialize(): void {
    this.picture = this.own(new ProfilePictureView({ model: this.model }));
    this.memberships = new Memberships();
    this.listenTo(this.model, 'change reset', () => this.render());
    this.listenTo(this.memberships, 'update', () => this.render());
  }

  private get hasMembership(): boolean {
    return this.memberships.some((one) => ['active', 'expired'].includes(one.get('status')));
  }

  override load(): void {
    this.memberships.fetch();
    this.hasLoaded(this.model.fetch());
  }

  override onEnter(): void {
    super.onEnter();
    this.pets?.refresh();
  }

  /** Draws nothing until the profile has been loaded, because the memberships may arrive first. */
  override render(): this {
    if (!this.model.id) return this;
    this.pets?.remove();
    this.$content.html(
      page({
        ...this.model.for_template(),
        config,
        tile,
        hasMembership: this.hasMembership,
        hasWellnessPlan: UserManager.hasWellnessPlan(),
        isUserMordor: UserManager.isUserMordor(),
      }),
    );
    this.picture.drawInto(this.$el);
    this.pets = this.own(new OwnPetsView({ title: t('privateProfile.mypets') })).render();
    this.$content.append(this.pets.el);
    return this.announce();
  }
}
