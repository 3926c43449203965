import { View } from '@/lib/framework';
import { t } from '@/lib/phrases';
import type { Thread } from '@/models/thread';
import { phone } from '@/platform/phone';
import { StatusTransitionManager } from '@/util/StatusTransitionManager';
import { UserManager } from '@/util/UserManager';
import { ChatActionsModal, type Choices } from './views/ChatActionsModal';

/** Ends the consultation or opens the other person's profile, from the chat's header. */
export class ChatMenu extends View<Thread> {
  private transitions = new StatusTransitionManager(this.model);

  override preinitialize(): void {
    this.events = {
      'click .profileView': this.showChatActionsModal,
      'click .e-endTextConsultation': this.endTextConsultation,
    };
  }

  showChatActionsModal(): void {
    const isExpert = UserManager.isExpert();
    const canEnd = (isExpert ? [3, 5] : [3, 5, 6]).includes(this.model.get('status'));
    const hasProfile = isExpert || !!this.model.get('styler');
    const choices = { isExpert, canEnd, hasProfile };
    if (phone().actionSheet) {
      this.chooseOnPhone(choices);
      return;
    }
    const end = () => this.endTextConsultation();
    const visitProfile = () => this.onVisitProfile();
    this.own(new ChatActionsModal({ ...choices, end, visitProfile })).show();
  }

  private async chooseOnPhone({ isExpert, canEnd, hasProfile }: Choices): Promise<void> {
    const profile = t(isExpert ? 'consultation.actions.user' : 'consultation.actions.expert-profile');
    const entries = [...(canEnd ? [t('consultation.actions.end')] : []), ...(hasProfile ? [profile] : [])];
    const title = t('consultation.actions');
    const cancel = t('consultation.chat-actions-modal.cancel');
    const chosen = entries[(await phone().actionSheet!.choose(title, entries, cancel)) - 1];
    if (chosen === profile) this.onVisitProfile();
    else if (chosen) this.endTextConsultation();
  }

  /** Ends the consultation. An expert can only ask the owner to do so. */
  endTextConsultation(): void {
    if (UserManager.isExpert()) this.transitions.endRequest();
    else this.transitions.finish();
  }

  onVisitProfile(): void {
    const { user_id, styler_id } = this.model.attributes;
    app.navigate(
      UserManager.isExpert() ? `/user/profile/?id=${user_id}` : `/expert/profile/?id=${styler_id}`,
    );
  }
}
