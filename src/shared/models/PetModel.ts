import { api } from '@/lib/api';
import { getAge, getFullReadableDate, timeStampToString } from '@/lib/dates';
import { HOUR } from '@/lib/durations';
import { ApiModel, type Attributes, type OnSaved } from '@/lib/framework';
import { ImgCacheManager } from '@/util/ImgCacheManager';
import { PetManager } from '@/util/PetManager';
import { UserManager } from '@/util/UserManager';

/** An owner's animal. */
export class PetModel extends ApiModel {
  override lifetime = HOUR;

  override url = (): string => (this.isNew() ? api`/api/pets.json` : api`/api/pets/${this.id}.json`);

  override stale = (): string[] => PetManager.addressesWith(this.id);

  /** Whether the reader looks after this pet; of somebody else's nothing can be changed. */
  get isOwn(): boolean {
    const owner = this.get('user')?.id;
    return UserManager.getKind() === 'users' && (!owner || owner === UserManager.getUserId());
  }

  /** The day of the month of the birthday, with two digits. */
  birthdateDay(): string | null {
    return this.get('birthday')?.split('-')[2] ?? null;
  }

  /** Sends a pet form, new or changed; the record itself stays as it is. */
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
