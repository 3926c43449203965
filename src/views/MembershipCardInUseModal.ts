import { ModalComponent } from '@/shared/views/modalComponent/ModalComponent';
import content from '@/templates/modal/membershipCardInUse.html?template';

class CardInUseDialog extends ModalComponent {
  override preinitialize(): void {
    this.template = content;
    this.events = { 'click .e-choose-card': this.chooseAnotherCard, 'click .e-new-card': this.addNewCard };
  }

  chooseAnotherCard(): void {
    app.navigate('/membership/payment/update/');
    this.hide();
  }

  addNewCard(): void {
    app.navigate('/profile/payment-method/new/?isUpdateMembershipPaymentMethodFlow=true');
    this.hide();
  }
}

/** Says that a card can't be removed because it pays for the membership, and offers to use another card for that. */
export const MembershipCardInUseModal = {
  show: (): unknown => new CardInUseDialog().show(),
};
