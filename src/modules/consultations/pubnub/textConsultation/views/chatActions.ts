import { StateView } from '@/shared/views/StateView';
import template from './chatActions.html?template';

/** The links in the head of the chat: the other side's profile, and the end. */
export class ChatActions extends StateView {
  override preinitialize(): void {
    this.template = template;
  }
}
