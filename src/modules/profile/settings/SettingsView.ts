import type { AccountKind } from '@/config';
import { api } from '@/lib/api';
import { PageView } from '@/lib/PageView';
import { t } from '@/lib/phrases';
import type { Profile } from '@/models/profile';
import page from '@/templates/settings.html?template';
import { ErrorManager } from '@/util/ErrorManager';
import { LoginManager } from '@/util/LoginManager';
import { sendForm } from '@/views/forms';
import tile from '../shared/tile.html?template';
import { ProfilePictureView } from '../shared/views/ProfilePictureView';
import '../shared/profile.scss';
import './settings.scss';

/** The settings page. Experts also set the price of their consultations here. */
export class SettingsView extends PageView<Profile> {
  kind!: AccountKind;
  picture!: ProfilePictureView;

  override preinitialize(): void {
    this.events = {
      'change [name="price"]': this.savePrice,
      'submit form': (event: JQuery.Event) => event.preventDefault(),
      'click #settings_logout': this.logOut,
    };
  }

  override initialize(): void {
    this.kind = this.model.kind;
    this.picture = this.own(new ProfilePictureView({ model: this.model }));
    this.listenTo(this.model, 'change', () => this.render());
  }

  override load(): void {
    this.hasLoaded(this.model.fetch());
  }

  override render(): this {
    this.$content.html(page({ ...this.model.for_template(), kind: this.kind, tile }));
    this.picture.drawInto(this.$el);
    return this.announce();
  }

  /** Saves the price as soon as it is changed. If this fails, the field shows the previous price again. */
  savePrice(event: JQuery.TriggeredEvent): Promise<void> {
    const address = api`/api/stylers/me/newthread/price.json`;
    return sendForm(event, {
      send: async ({ price }) => {
        await this.model.sendTo(address, { price }, { method: 'PUT' }).catch((failure) => {
          this.$('[name="price"]').val(this.model.get('new_thread_price'));
          throw failure;
        });
      },
      done: () => {
        ErrorManager.renderModalSuccess(t('settings.price.saved'));
        this.load();
      },
    });
  }

  logOut(): void {
    LoginManager.oauthLogout();
  }
}
