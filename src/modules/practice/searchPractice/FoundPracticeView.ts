import { View } from '@/lib/framework';
import { whileLoading } from '@/lib/loading';
import { VetPracticeModel } from '@/shared/models/VetPracticeModel';
import { ErrorManager, metaOf } from '@/util/ErrorManager';
import foundPractice from './foundPractice.html?template';

/** A practice among the results: a tap shows it on the map, its button asks for a link with the owner's account. */
export class FoundPracticeView extends View<VetPracticeModel> {
  override preinitialize(): void {
    this.tagName = 'li';
    this.className = 'list__item foundPractice';
    this.template = foundPractice;
    this.events = {
      'click .e-connect-practice': this.connectPractice,
      'click .list__text': () => this.model.trigger('locate', this.model),
    };
  }

  async connectPractice({ currentTarget }: JQuery.TriggeredEvent): Promise<void> {
    const button = this.$(currentTarget).prop('disabled', true);
    try {
      const answer = await this.when(whileLoading(this.model.changeStatus(VetPracticeModel.status.CONNECT)));
      if (answer?.meta.code !== 200) return;
      this.model.set({ isRequested: true });
      this.render();
      ErrorManager.renderModalSuccess(answer.meta.message);
    } catch (failure) {
      ErrorManager.renderErrorsInModal(metaOf(failure));
    } finally {
      button.prop('disabled', false);
    }
  }
}
