import { Brindlo } from '@/brindlo';
import { PageView } from '@/lib/PageView';
import type { HealthRecord } from '@/models/healthRecord';
import page from './recordNote.html?template';
import petBlock from './recordPet.html?template';
import './records.scss';

/** The data for the header and the side column of the page. It differs between the kinds of records. */
interface NoteHead {
  /** In seconds since 1970. */
  date: number;
  category: string;
  /** The heading above the pet. */
  petTitle: string;
}

/**
 * The page of one record that a practice wrote. A subclass provides the data for the header and the side column in
 * `head()`, and the main part of the page in `template`.
 */
export abstract class RecordNoteView<M extends HealthRecord = HealthRecord> extends PageView<M> {
  protected abstract head(): NoteHead;

  override async load(): Promise<void> {
    if (!(await this.hasLoaded(this.model.fetch()))) return;
    const { addBreakLines } = Brindlo;
    const data = { ...this.model.for_template(), addBreakLines, petBlock };
    this.fill(page({ ...data, ...this.head(), blocks: this.template!(data) }));
  }
}
