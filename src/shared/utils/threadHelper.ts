import $ from 'jquery';
import { PageManager } from '@/util/PageManager';

/** The send button of the chat on screen, which an inactive one replaces while nothing can be sent. */
export const threadHelper = {
  disableSend: (): void => showSendButton(false),
  enableSend: (): void => showSendButton(true),
};

function showSendButton(isActive: boolean): void {
  if (!PageManager.onChatScreen()) return;
  $('.send_button').toggle(isActive);
  $('.send_button_inactive').toggle(!isActive);
}
