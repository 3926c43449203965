import { expect, test, vi } from 'vitest';
import { QuestionPhotos } from '@/collections/questionPhotos';
import { readPendingQuestion, running, storePendingQuestion } from '@/shared/utils/pendingQuestion';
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

test('a different text corrects a saved question, but not while that question is being published', async () => {
  globalThis.app = { navigate: vi.fn() } as unknown as typeof globalThis.app;
  storePendingQuestion({});
  const form = new NewAskAVetQuestionComponent({ collection: new QuestionPhotos() });
  await form.sendForm('My cat sneezes', '2');
  storePendingQuestion({ ...readPendingQuestion(), questionId: 7, isSaved: true });
  await form.sendForm('My cat sneezes a lot', '2');
  expect(readPendingQuestion()).toMatchObject({ question: 'My cat sneezes a lot', questionId: 7 });

  running.add(7);
  await form.sendForm('May my dog eat grapes?', '2');
  running.clear();
  expect(readPendingQuestion()).not.toHaveProperty('questionId');
});

test('after a reload, a saved question keeps its photo, however often its owner sends it', async () => {
  globalThis.app = { navigate: vi.fn() } as unknown as typeof globalThis.app;
  globalThis.questionPictures = undefined;
  const question = 'My cat sneezes';
  const saved = { question, questionId: 7, isSaved: true, photo: 'sent' } as const;
  storePendingQuestion(saved);
  const form = new NewAskAVetQuestionComponent({ collection: new QuestionPhotos() });
  for (const _try of [1, 2]) await form.sendForm(question, '2');
  expect(readPendingQuestion()).toMatchObject(saved);
});
