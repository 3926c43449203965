import { Brindlo } from '@/brindlo';
import { PageView } from '@/lib/PageView';
import type { HealthRecord } from '@/models/healthRecord';
import page from './recordNote.html?template';
import petBlock from './recordPet.html?template';
import './records.scss';

/** What the frame of a note says, beside what every record holds. */
interface NoteHead {
  /** In seconds since 1970. */
  date: number;
  category: string;
  /** Above the pet. */
  petTitle: string;
}

/**
 * The page of one record that a practice wrote. A subclass gives the `head`, and as `template` its own blocks, which
 * stand between the head and the people concerned.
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
