import { StateView } from '@/shared/views/StateView';
import template from './chatActions.html?template';

/** The actions in the chat's header: open the other person's profile, and end the consultation. */
export class ChatActions extends StateView {
  override preinitialize(): void {
    this.template = template;
  }
}
