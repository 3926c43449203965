import { type Attributes, View } from '@/lib/framework';
import type { Thread } from '@/models/thread';
import { UserManager } from '@/util/UserManager';

/** A block in the chat that shows the status of the consultation. A subclass sets the template. */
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
