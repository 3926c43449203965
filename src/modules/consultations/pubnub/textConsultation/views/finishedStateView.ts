import { StateView } from '@/shared/views/StateView';
import { StatusTransitionManager } from '@/util/StatusTransitionManager';
import template from './finishedStateView.html?template';

/** The end of a consultation, where the owner can rate the expert. */
export class FinishedStateView extends StateView {
  private transitions = new StatusTransitionManager(this.model);

  override preinitialize(): void {
    this.template = template;
    this.events = { 'click .e-star': this.selectRating, submit: this.rateTextConsultation };
  }

  selectRating({ currentTarget }: JQuery.TriggeredEvent): void {
    const star = this.$(currentTarget);
    this.$('.e-star').removeClass('active current').attr('aria-pressed', 'false');
    star.addClass('current').attr('aria-pressed', 'true').prevAll().addBack().addClass('active');
    this.$('[type="submit"]').prop('disabled', false);
  }

  rateTextConsultation(event: JQuery.Event): void {
    event.preventDefault();
    this.transitions.rated(Number(this.$('.current').val()));
  }
}
