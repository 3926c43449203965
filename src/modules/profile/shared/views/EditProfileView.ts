import autosize from 'autosize';
import { Brindlo } from '@/brindlo';
import { DAY } from '@/lib/durations';
import type { Attributes } from '@/lib/framework';
import { PageView } from '@/lib/PageView';
import type { Profile } from '@/models/profile';
import { AddressManager } from '@/util/AddressManager';
import { ErrorManager, metaOf } from '@/util/ErrorManager';
import { MenuManager } from '@/util/MenuManager';
import { UserManager } from '@/util/UserManager';
import { Combobox } from '@/views/components/Combo';
import { setPhoneNumbers } from '../phoneNumbers';
import accountFields from './accountFields.html?template';
import profileHead from './editProfileHead.html?template';
import { ProfilePictureView } from './ProfilePictureView';
import '../profile.scss';
import './editProfile.scss';

/** The form of the own profile; owners and experts have a template each. */
export class EditProfileView extends PageView<Profile> {
  picture!: ProfilePictureView;

  override preinitialize(): void {
    this.events = { 'submit form': this.save, 'click .e-discard': this.goBack };
  }

  override initialize(): void {
    this.picture = this.own(new ProfilePictureView({ model: this.model }));
    this.listenTo(this.model, 'change reset', () => this.follow());
    this.onRemove(() => autosize.destroy(this.$('textarea')));
  }

  override load(): void {
    this.hasLoaded(this.model.fetch({ cache: true, expires: 2 * DAY, error: Brindlo.ajaxErrorCallback }));
  }

  /** A new picture alone leaves the form, and what was typed into it, as it is. */
  private follow(): void {
    if (Object.keys(this.model.changed).join() === 'avatar_image') this.picture.drawInto(this.$el);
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

  /** The form as `save` of the profile takes it. */
  getData(): Attributes {
    const data: Attributes = { phoneNumbers: [] };
    const read = (id: string) => this.$(`#${id}`).val() as string | undefined;
    for (const name of ['firstName', 'lastName', 'email', 'country']) {
      const value = read(`tessaron_form_${name}`);
      if (value) data[name] = value;
    }
    for (const name of ['bio', 'zipCode', 'website', 'twitter', 'facebook', 'instagram']) {
      const value = read(`tessaron_form_${name}`);
      if (value !== undefined) data[name] = value;
    }
    const $sms = this.$('.e-sms-notification input');
    if ($sms.length) data.smsNotifications = $sms.prop('checked') ? '1' : '0';
    for (const [index, kind] of ['primary', 'secondary'].entries()) {
      const number = read(`tessaron_form_phoneNumbers_${index}_number`);
      // The secondary number travels at the second place, also when it is the only one.
      const isPrimary = index === 0 ? '1' : '0';
      const isMobile = read(`${kind}PhoneNumberType`);
      data.phoneNumbers.push(number ? { number, isMobile, isPrimary } : {});
    }
    return data;
  }

  save(event: JQuery.Event): void {
    event.preventDefault();
    ErrorManager.clearErrors();
    (document.activeElement as HTMLElement).blur();
    const saving = this.model.save(
      this.getData(),
      () => this.goBack(),
      (failure) => this.error(failure),
    );
    this.hasLoaded(saving);
  }

  /** With an event: discards. Without: the profile was saved, and the rest of the app follows. */
  goBack(event?: JQuery.Event): void {
    event?.preventDefault();
    if (!event) this.refreshUser();
    if (this.isCurrent) app.goBackOr('/profile/');
  }

  private async refreshUser(): Promise<void> {
    const isReloaded = await Promise.resolve(UserManager.reloadUser()).catch(() => false);
    if (isReloaded) MenuManager.renderMenu();
  }

  error(failure: JQueryXHR): void {
    if (this.isCurrent) ErrorManager.renderErrors(metaOf(failure));
  }
}
