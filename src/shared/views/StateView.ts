import { type Attributes, View } from '@/lib/framework';
import type { Thread } from '@/models/thread';
import { UserManager } from '@/util/UserManager';

/** An entry of the chat that tells where its consultation stands. A subclass gives the template. */
export class StateView extends View<Thread> {
  override render(): this {
    const { styler, user, thread_price } = this.model.attributes;
    return super.render({
      ...this.model.attributes,
      isExpert: UserManager.isExpert(),
      expert: fullName(styler?.user),
      owner: fullName(user),
      isFree: Number(thread_price) === 0,
    });
  }
}

const fullName = (person?: Attributes): string =>
  person ? `${person.first_name} ${person.last_name}`.trim() : '';
