import { api } from '@/lib/api';
import { getAge, getFullReadableDate, timeStampToString } from '@/lib/dates';
import { HOUR } from '@/lib/durations';
import { ApiModel, type Attributes, type OnSaved } from '@/lib/framework';
import { ImgCacheManager } from '@/util/ImgCacheManager';
import { PetManager } from '@/util/PetManager';
import { UserManager } from '@/util/UserManager';

export class PetModel extends ApiModel {
  override lifetime = HOUR;

  override url = (): string => (this.isNew() ? api`/api/pets.json` : api`/api/pets/${this.id}.json`);

  override stale = (): string[] => PetManager.addressesWith(this.id);

  /** True when the pet belongs to the signed-in owner. Nobody can change the pets of other owners. */
  get isOwn(): boolean {
    const owner = this.get('user')?.id;
    return UserManager.getKind() === 'users' && (!owner || owner === UserManager.getUserId());
  }

  /** Returns the day of the birthday within its month, with two digits: "07". */
  birthdateDay(): string | null {
    return this.get('birthday')?.split('-')[2] ?? null;
  }

  /** Saves the data of a pet form, for a new or an existing pet. The attributes of this model don't change. */
  override save(data: Attributes, success?: OnSaved, error?: (request: JQueryXHR) => void): JQueryXHR {
    return this.sendTo<Attributes>(this.url(), data, { repeatable: !this.isNew() })
      .done((answer) => success?.(answer))
      .fail((failed) => error?.(failed));
  }

  override for_template(): Attributes {
    return {
      ...super.for_template(),
      getAvatar: ImgCacheManager.getAvatar,
      timeStampToString,
      getFullReadableDate,
      getAge,
      getPetInfo: PetManager.getPetInfo,
    };
  }
}
