import { ModalComponent } from '@/shared/views/modalComponent/ModalComponent';
import chatActions from '@/templates/modal/chatActions.html?template';

export interface Choices {
  isExpert: boolean;
  canEnd: boolean;
  hasProfile: boolean;
}

interface Actions extends Choices {
  end(): void;
  visitProfile(): void;
}

/** What people can do in a chat, where its head has no room for links. */
export class ChatActionsModal extends ModalComponent<Actions> {
  override preinitialize(): void {
    this.template = chatActions;
    this.events = {
      'click .e-end': () => this.choose(this.data.end),
      'click .e-profile': () => this.choose(this.data.visitProfile),
    };
  }

  private choose(action: () => void): void {
    this.hide();
    action();
  }
}
