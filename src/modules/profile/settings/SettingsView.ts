import $ from 'jquery';
import { Brindlo } from '@/brindlo';
import { type AccountKind, config } from '@/config';
import { api, withToken } from '@/lib/api';
import { DAY } from '@/lib/durations';
import { whileLoading } from '@/lib/loading';
import { PageView } from '@/lib/PageView';
import { t } from '@/lib/phrases';
import type { Profile } from '@/models/profile';
import page from '@/templates/settings.html?template';
import { CacheManager } from '@/util/CacheManager';
import { ErrorManager, metaOf } from '@/util/ErrorManager';
import { LoginManager } from '@/util/LoginManager';
import tile from '../shared/tile.html?template';
import { ProfilePictureView } from '../shared/views/ProfilePictureView';
import '../shared/profile.scss';
import './settings.scss';

/** The account's picture and the ways to its data; experts also set their price here. */
export class SettingsView extends PageView<Profile> {
  kind!: AccountKind;
  picture!: ProfilePictureView;

  override preinitialize(): void {
    this.events = { 'change [name="price"]': this.savePrice, 'click #settings_logout': this.logOut };
  }

  override initialize(): void {
    this.kind = this.model.kind;
    this.picture = this.own(new ProfilePictureView({ model: this.model }));
    this.listenTo(this.model, 'change', () => this.render());
  }

  override load(): void {
    this.hasLoaded(this.model.fetch({ cache: true, expires: 2 * DAY, error: Brindlo.ajaxErrorCallback }));
  }

  override render(): this {
    this.$content.html(page({ ...this.model.for_template(), kind: this.kind, tile }));
    this.picture.drawInto(this.$el);
    return this.announce();
  }

  async savePrice(): Promise<void> {
    ErrorManager.clearErrors();
    const $price = this.$('[name="price"]');
    const url = withToken(api`/api/stylers/me/newthread/price.json`);
    try {
      await whileLoading($.ajax({ type: 'PUT', url, data: { price: $price.val() } }));
    } catch (failure) {
      $price.val(this.model.get('new_thread_price'));
      if (this.isCurrent) ErrorManager.renderErrors(metaOf(failure));
      return;
    }
    CacheManager.clearItem(config.urls.stylers.profile);
    ErrorManager.renderModalSuccess(t('settings.price.saved'));
    this.load();
  }

  logOut(): void {
    LoginManager.oauthLogout();
  }
}
