import autosize from 'autosize';
import _ from 'underscore';
import type { Attributes } from '@/lib/framework';
import { PageView } from '@/lib/PageView';
import type { Profile } from '@/models/profile';
import { AddressManager } from '@/util/AddressManager';
import { MenuManager } from '@/util/MenuManager';
import { UserManager } from '@/util/UserManager';
import { Combobox } from '@/views/components/Combo';
import { sendForm } from '@/views/forms';
import { formatPhone, setPhoneNumbers, unformatPhone } from '../phoneNumbers';
import accountFields from './accountFields.html?template';
import profileHead from './editProfileHead.html?template';
import { ProfilePictureView } from './ProfilePictureView';
import '../profile.scss';
import './editProfile.scss';

/** The base of the pages on which owners and experts edit their profile. Each subclass has its own form. */
export class EditProfileView extends PageView<Profile> {
  picture!: ProfilePictureView;

  override preinitialize(): void {
    this.events = {
      'submit form': this.save,
      'click .e-discard': this.goBack,
      'change [type="tel"]': this.formatNumber,
    };
  }

  override initialize(): void {
    this.picture = this.own(new ProfilePictureView({ model: this.model }));
    this.listenTo(this.model, 'change reset', () => this.follow());
    this.onRemove(() => autosize.destroy(this.$('textarea')));
  }

  override load(): void {
    this.hasLoaded(this.model.fetch());
  }

  /**
   * Draws the changed profile. After a new picture, draws only the picture, so that typed text stays in the form. The
   * nested `user` of an expert contains the picture, too.
   */
  private follow(): void {
    const others = _.omit(this.model.changed, 'avatar_image', 'user');
    if (_.isEmpty(others)) this.picture.drawInto(this.$el);
    else this.render();
  }

  override render(): this {
    autosize.destroy(this.$('textarea'));
    const numbers = setPhoneNumbers(this.model.get('phone_numbers'));
    const data = { ...this.model.for_template(), ...numbers, accountFields };
    this.$content.html(profileHead(data) + this.template!(data));
    this.picture.drawInto(this.$el);
    this.offerCountries();
    autosize(this.$('textarea'));
    return this.announce();
  }

  private offerCountries(): void {
    const country = this.model.get('country') || 'US';
    const values: Attributes[] = AddressManager.getCountries();
    if (!values.some(({ country_code }) => country_code === country)) {
      values.push({ country_code: country, name: this.model.get('human_country') || country });
    }
    const el = this.$('#tessaron_form_country')[0];
    new Combobox({ el, values, comboId: 'country_code', comboValue: 'name', defaultValue: country });
  }

  /** Returns the data for `Profile.save()`. Leaves out an empty name, email address, country or phone number. */
  getData(fields: Attributes): Attributes {
    const data = { ...fields };
    for (const name of ['firstName', 'lastName', 'email', 'country']) if (!data[name]) delete data[name];
    if ('smsNotifications' in data) data.smsNotifications = data.smsNotifications ? '1' : '0';
    for (const entry of ['phoneNumbers[0]', 'phoneNumbers[1]']) {
      const number = unformatPhone(data[`${entry}[number]`] ?? '');
      if (number) data[`${entry}[number]`] = number;
      else for (const part of ['number', 'isMobile', 'isPrimary']) delete data[`${entry}[${part}]`];
    }
    return data;
  }

  save(event: JQuery.TriggeredEvent): Promise<void> {
    return sendForm(event, {
      send: async (fields) => {
        await this.model.save(this.getData(fields));
        this.refreshUser();
      },
      done: () => this.goBack(),
    });
  }

  goBack(event?: JQuery.Event): void {
    event?.preventDefault();
    app.goBackOr('/profile/');
  }

  private async refreshUser(): Promise<void> {
    if (await UserManager.reloadUser()) MenuManager.renderMenu();
  }

  private formatNumber({ target }: JQuery.TriggeredEvent): void {
    target.value = formatPhone(target.value);
  }
}
