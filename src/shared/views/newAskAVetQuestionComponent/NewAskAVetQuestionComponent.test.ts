import { expect, test, vi } from 'vitest';
import { QuestionPhotos } from '@/collections/questionPhotos';
import { readPendingQuestion, storePendingQuestion } from '@/shared/utils/pendingQuestion';
import { NewAskAVetQuestionComponent } from './NewAskAVetQuestionComponent';

test('the form changes a saved question, but asks a new one if its photo was removed', async () => {
  globalThis.app = { navigate: vi.fn() } as unknown as typeof globalThis.app;
  const form = new NewAskAVetQuestionComponent({ collection: new QuestionPhotos([{ questionId: 7 }]) });
  storePendingQuestion({ questionId: 7, isSaved: true, pet: 301, photo: 'sent' });
  await form.sendForm('My cat sneezes', '2');
  expect(readPendingQuestion()).toMatchObject({ questionId: 7, isSaved: true });

  form.collection.reset();
  await form.sendForm('My cat sneezes', '2');
  expect(readPendingQuestion()).toEqual({
    question: 'My cat sneezes',
    specialty: '2',
    source: null,
    pet: 301,
  });
});
