import $ from 'jquery';
import { api, withToken } from '@/lib/api';
import { getAge, getFullReadableDate, timeStampToString } from '@/lib/dates';
import { ApiModel, type Attributes, type OnSaved } from '@/lib/framework';
import { ImgCacheManager } from '@/util/ImgCacheManager';
import { PetManager } from '@/util/PetManager';

/** An owner's animal. */
export class PetModel extends ApiModel {
  override url = (): string => (this.isNew() ? api`/api/pets.json` : api`/api/pets/${this.id}.json`);

  /** The day of the month of the birthday, with two digits. */
  birthdateDay(): string | null {
    return this.get('birthday')?.split('-')[2] ?? null;
  }

  /** Sends a pet form, new or changed; the record itself stays as it is. */
  override save(data: Attributes, success?: OnSaved, error?: (request: JQueryXHR) => void): JQueryXHR {
    const request = $.ajax({ type: 'POST', url: withToken(this.url()), data });
    return request.done((answer) => success?.(answer)).fail((failed) => error?.(failed));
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
