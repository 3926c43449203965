import $ from 'jquery';
import { beforeEach, expect, test, vi } from 'vitest';
import { config } from '@/config';
import { api } from '@/lib/api';
import { addElementOperations } from '@/lib/loading';
import { ResponseCache } from '@/lib/responseCache';
import { AskAVetNavigationHelper } from './AskAVetNavigationHelper';
import { type PendingQuestion, storePendingQuestion } from './pendingQuestion';

addElementOperations();
const navigate = vi.fn();
const savePendingQuestion = vi.hoisted(() => vi.fn());
const savePendingCall = vi.hoisted(() => vi.fn());
vi.mock('@/util/QuestionService', () => ({ QuestionService: { savePendingQuestion } }));
vi.mock('@/util/ConsultationService', () => ({ ConsultationService: { savePendingCall } }));

const owner = { id: 1 };
const withPractice = { id: 1, practice: { id: 501 } };
const reviewer = { id: Number(config.constants.MORDOR) };
const visitor = null;

beforeEach(() => {
  localStorage.clear();
  sessionStorage.clear();
  for (const mock of [navigate, savePendingQuestion, savePendingCall]) mock.mockReset();
  globalThis.app = { navigate } as unknown as typeof globalThis.app;
  globalThis.activePage = $();
  ResponseCache.store(api`/api/pets.json`, { data: [{ id: 301 }] });
});

type Step = keyof typeof AskAVetNavigationHelper & `nextStep${string}`;
const question = 'Why does she sneeze?';

test.each<[Step, object | null, PendingQuestion, string]>([
  ['nextStepFromChoosePet', owner, {}, '/ask-an-expert/options/'],
  ['nextStepFromNewPet', reviewer, {}, '/question/new/'],
  ['nextStepFromAskAnExpertOptions', owner, { plan: 'question', question }, 'the question is saved'],
  ['nextStepFromAskAnExpertOptions', owner, { plan: 'question' }, '/question/new/'],
  [
    'nextStepFromAskAnExpertOptions',
    withPractice,
    { plan: 'consultation', option: 0 },
    '/experts/choose/?flow=question',
  ],
  ['nextStepFromAskAnExpertOptions', owner, { plan: 'consultation', option: 0 }, '/consultation/new/'],
  ['nextStepFromAskAnExpertOptions', owner, { plan: 'consultation', option: 1 }, 'the call is saved'],
  ['nextStepFromAskAnExpertOptions', owner, { plan: 'consultation', option: 2 }, ''],
  [
    'nextStepFromChooseExpert',
    withPractice,
    { plan: 'consultation', option: 0, expert: 11 },
    '/consultation/new/?id=11&assignment_type=1',
  ],
  ['nextStepFromNewQuestion', visitor, { question }, '/user/register/'],
  ['nextStepFromNewQuestion', visitor, { question, source: 'covenda' }, '/covenda/register/'],
  ['nextStepFromNewQuestion', reviewer, { question }, 'the question is saved'],
  ['nextStepFromNewQuestion', owner, { question, plan: 'question' }, 'the question is saved'],
  ['nextStepFromNewQuestion', owner, { question, source: 'reefmoor' }, '/ask-an-expert/options/'],
  ['nextStepFromNewQuestion', owner, { question }, '/pet/choose/'],
])('%s, for the user %o with the pending question %o, leads to: %s', async (step, user, record, next) => {
  if (user) localStorage.setItem('access_token', 'a');
  localStorage.setItem('user', JSON.stringify(user));
  storePendingQuestion(record);
  AskAVetNavigationHelper[step]();
  await vi.dynamicImportSettled();
  const taken = [
    ...navigate.mock.calls.map(([address]) => address),
    ...savePendingQuestion.mock.calls.map(() => 'the question is saved'),
    ...savePendingCall.mock.calls.map(() => 'the call is saved'),
  ];
  expect(taken).toEqual(next ? [next] : []);
});
