import { View } from '@/lib/framework';
import { whileLoading } from '@/lib/loading';
import { VetPracticeModel } from '@/shared/models/VetPracticeModel';
import { ErrorManager, metaOf } from '@/util/ErrorManager';
import foundPractice from './foundPractice.html?template';

/**
 * A practice in the search results. A tap shows it on the map. Its button asks the practice to connect with the owner.
 */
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
