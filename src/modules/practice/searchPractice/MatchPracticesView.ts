import { t } from '@/lib/phrases';
import { PracticeService } from '@/modules/practice/shared/PracticeService';
import { MatchPracticesCollection } from '@/shared/collections/MatchPracticesCollection';
import type { PracticeModel } from '@/shared/models/PracticeModel';
import { UserManager } from '@/util/UserManager';
import { FormError, sendForm } from '@/views/forms';
import { FoundPracticesView } from './FoundPracticesView';
import head from './matchHead.html?template';
import choices from './matchPractices.html?template';

/** The page on which owners join a practice in their neighborhood. Many of them have just registered. */
export class MatchPracticesView extends FoundPracticesView<PracticeModel> {
  protected override list = new MatchPracticesCollection();
  protected override head = head;

  override preinitialize(): void {
    super.preinitialize();
    this.events = {
      ...(this.events as object),
      'change .choice input': this.choosePractice,
      'submit .foundPractices': this.continueAction,
    };
  }

  protected override showPractices(): void {
    this.$('.foundPractices').html(choices({ practices: this.list.map((one) => one.for_template()) }));
  }

  /**
   * Deselects the other practices. The choices are checkboxes and not radio buttons, so that owners can also deselect a
   * practice.
   */
  choosePractice({ target }: JQuery.TriggeredEvent): void {
    this.$('.choice input').not(target).prop('checked', false);
  }

  continueAction(event: JQuery.TriggeredEvent): Promise<void> {
    return sendForm(event, {
      send: async ({ practice: [id] }) => {
        const practice = this.list.get(id);
        if (!practice) throw new FormError('You must select a practice');
        if (UserManager.getPractice()?.id === practice.id) {
          throw new FormError(t('practices-search.error.samepractice'));
        }
        await PracticeService.join({ id: practice.id as number, name: practice.get('name') });
      },
      done: PracticeService.openNextSteps,
    });
  }
}
