import type { AccountKind } from '@/config';
import { api, fixed } from '@/lib/api';
import { DAY } from '@/lib/durations';
import type { Attributes, OnSaved } from '@/lib/framework';
import { Styler } from '@/models/styler';

/** The fields of an expert's form that the service keeps in the nested `user`. */
const fieldsOfUser = ['bio', 'email', 'firstName', 'lastName', 'city', 'country', 'zipCode', 'twitter'];

/** The signed-in user's own profile: `new Profile({ kind })`. */
export class Profile extends Styler {
  kind!: AccountKind;

  override lifetime = 2 * DAY;

  override url = (): string => fixed(api`/api/${this.kind}/me/profile.json`);

  /** When the user's own profile changes, the cached public profile is old, too. */
  override stale = (): string[] => [api`/api/${this.kind}/${this.id}/profile.json`];

  override initialize(attributes?: { kind?: AccountKind | null }): void {
    this.kind = attributes?.kind || 'users';
  }

  hasWellnessPlan(): boolean {
    return this.get('has_wellness_plan');
  }

  /** Sends the profile form, and then fetches the profile again. */
  override save(data: Attributes, success?: OnSaved, error?: (request: JQueryXHR) => void): JQueryXHR {
    return this.sendTo<Attributes>(this.url(), this.named(data), { repeatable: true })
      .done((answer) => {
        this.fetch();
        success?.(answer);
      })
      .fail((failed) => error?.(failed));
  }

  private named(data: Attributes): Attributes {
    if (this.kind === 'users') return data;
    const entries = Object.entries(data);
    return Object.fromEntries(
      entries.map(([name, value]) => [fieldsOfUser.includes(name) ? `user[${name}]` : name, value]),
    );
  }

  override for_template(): Attributes {
    return { ...super.for_template(), hasWellnessPlan: () => this.hasWellnessPlan() };
  }
}
