import { type Attributes, View } from '@/lib/framework';
import { UserManager } from '@/util/UserManager';
import expert from './expertItem.html?template';

/** An expert in a list of the educational center. */
export class RelatedExpertView extends View {
  override preinitialize(): void {
    this.tagName = 'li';
    this.template = (record: Attributes = {}) => {
      const { first_name = '', last_name = '' } = record['user'] ?? {};
      return expert({
        ...record,
        name: `${first_name} ${last_name}`.trim(),
        canAsk: !UserManager.isExpert(),
      });
    };
  }
}
