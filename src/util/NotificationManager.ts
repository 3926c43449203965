import $ from 'jquery';
import { config } from '@/config';
import { phone } from '@/platform/phone';
import { PageManager } from '@/util/PageManager';
import { UserManager } from '@/util/UserManager';

/** A chat message as `ChatConnectionManager` passes it on. */
export interface ChatMessage {
  /** 0 for a text, 1 for a picture, 2 for a change of status. */
  type: number;
  msg: string;
  threadId: number;
}

interface Person {
  first_name: string;
  last_name: string;
}

/** The consultation that a message belongs to, with its expert and its owner. */
export interface ChatThread {
  id: number;
  styler: { user: Person };
  user: Person;
}

const TEXT = 0;
const PICTURE = 1;

/** Shows a banner for a chat message that arrives while people are on another page. */
export const NotificationManager = {
  onMessage({ type, msg, threadId }: ChatMessage, thread?: ChatThread): void {
    if (PageManager.onActiveThreadsList()) app.actualPage?.view.onEnter();
    if (![TEXT, PICTURE].includes(type) || !thread || PageManager.onActualThread(thread.id)) return;
    phone().vibrate?.(500);
    phone().dialogs?.beep(1);
    // Names the other person, also when this account has sent the message from another device.
    const isOwner = UserManager.getKind() === config.constants.USER_KIND;
    const { first_name, last_name } = isOwner ? thread.styler.user : thread.user;
    const what = type === TEXT ? `says: ${msg}` : 'sent you a picture';
    NotificationManager.display({ threadId, msg: `${first_name} ${last_name} ${what}` });
  },

  /** Shows the banner for three seconds. A press on it opens the consultation. */
  display({ threadId, msg }: Pick<ChatMessage, 'threadId' | 'msg'>): void {
    const banner = $('.notification').removeClass('close').addClass('ok');
    banner.attr('href', `/consultation/?id=${encodeURIComponent(threadId)}`);
    banner.find('.close').removeAttr('aria-hidden');
    banner.find('p').text(msg);
    window.setTimeout(NotificationManager.close, 3000);
  },

  close(): void {
    $('.notification').removeClass('ok').addClass('close').find('.close').attr('aria-hidden', 'true');
  },
};
