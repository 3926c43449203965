import { t } from '@/lib/phrases';
import { RecordNoteView } from '../shared/RecordNoteView';
import blocks from './labworkTemplate.html?template';
import { resultRow } from './resultRow';
import './labwork.scss';

/** The page of a laboratory report. A chart shows where each result lies in its normal range. */
export class LabworkView extends RecordNoteView {
  override preinitialize(): void {
    this.template = (data) => blocks({ ...data, resultRow });
    this.events = { 'click .results__comment button': this.toggleComments };
  }

  protected override head() {
    const { date } = this.model.attributes;
    return { date, category: t('labwork.category'), petTitle: t('labwork.pet.details.title') };
  }

  toggleComments({ currentTarget }: JQuery.TriggeredEvent): void {
    const isOpen = this.$(currentTarget)
      .closest('.results__comment')
      .toggleClass('active')
      .hasClass('active');
    currentTarget.setAttribute('aria-expanded', String(isOpen));
  }
}
