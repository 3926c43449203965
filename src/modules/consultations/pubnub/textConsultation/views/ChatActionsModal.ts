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

/** The dialog with the chat's actions, for windows whose header has no room for them. */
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
