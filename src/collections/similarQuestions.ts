/*
 * Sends the text and the specialty of an unfinished question as a query and receives `Question`
 * models.
 */
import { api } from '@/lib/api';
import { DAY } from '@/lib/durations';
import { ApiCollection } from '@/lib/framework';
import { Question } from '@/models/question';

const mostShown = 8;

/** Answered questions that are similar to the one that an owner is writing. */
export class SimilarQuestions extends ApiCollection<Question> {
  override lifetime = 2 * DAY;

  constructor(private asked: { question?: string; specialty?: string | number }) {
    super();
  }

  override url = (): string => {
    const { question = '', specialty = '' } = this.asked;
    // Encodes the text, so that `&` or `?` in a question can't break the address: 'Fleas & ticks?'
    // becomes `Fleas+%26+ticks%3F`.
    const query = new URLSearchParams({ question, specialty: String(specialty), limit: String(mostShown) });
    return `${api`/api/forum/questions/similar.json`}?${query}`;
  };

  override preinitialize(): void {
    this.model = Question;
  }
}
