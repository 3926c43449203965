import $ from 'jquery';
import { PageManager } from '@/util/PageManager';

/** Replaces the send button of the chat with an inactive one while messages can't be sent, and shows it again later. */
export const threadHelper = {
  disableSend: (): void => showSendButton(false),
  enableSend: (): void => showSendButton(true),
};

function showSendButton(isActive: boolean): void {
  if (!PageManager.onChatScreen()) return;
  $('.send_button').toggle(isActive);
  $('.send_button_inactive').toggle(!isActive);
}
