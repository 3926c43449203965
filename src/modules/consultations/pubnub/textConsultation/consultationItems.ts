import type { Threads } from '@/collections/threads';
import type { Attributes } from '@/lib/framework';
import { Message } from '@/models/message';
import { Thread } from '@/models/thread';
import consultationListItem from './consultationListItem.html?template';

const TEXT = 0;
const PICTURE = 1;

/** The CSS classes of the statuses that are shown in a color of their own. */
const marks: Record<number, string> = {
  [Thread.STATUS_REQUESTED]: 'await',
  [Thread.STATUS_ACTIVE]: 'open',
  [Thread.STATUS_EXPIRED]: 'expired',
};

/** Returns the HTML of a list of consultations. Each shows its last message. */
export const consultationItems = (threads: Threads): string =>
  threads.map((thread) => consultationListItem({ ...thread.for_template(), ...stateOf(thread) })).join('');

function stateOf(thread: Thread): Attributes {
  const { status, description, messages = [] } = thread.attributes;
  const last = messages.findLast(({ type }: Attributes) => type === TEXT || type === PICTURE);
  return {
    mark: marks[status],
    label: last ? (last.type === TEXT ? last.msg : 'Photo') : description,
    lastActivity: last?.sent && new Message(last).getSent(),
  };
}
