import {
  answer,
  answerPage,
  type Call,
  named,
  refuse,
  type SignedInCall,
  signedInRoutes,
} from '../../http.ts';
import { picture } from '../../uploads/index.ts';
import type { Consultation } from './state.ts';

/** Consultations as lists and the chat read them. */
export const signedIn = signedInRoutes();

signedIn.get('/api/consultations/active', (c) =>
  answer(
    c,
    ownConsultations(c)
      .filter(({ isFinished }) => !isFinished)
      .map((consultation) => threadRecord(c, consultation)),
  ),
);

signedIn.get('/api/consultations/finished', (c) =>
  answerPage(
    c,
    ownConsultations(c)
      .filter(({ isFinished }) => isFinished)
      .map((consultation) => threadRecord(c, consultation)),
  ),
);

signedIn.get('/api/:kind{users|stylers}/me/threads/:id', (c) => {
  const { account } = c.var;
  const consultation = named(c, c.var.world.consultations);
  // An expert who comes too late gets the record, which names the one who was faster.
  if (account.kind === 'users' && consultation.owner !== account.id)
    refuse(403, 'This belongs to someone else.');
  return answer(c, threadRecord(c, consultation));
});

/** The newest first. */
function ownConsultations(c: SignedInCall): Consultation[] {
  const { account } = c.var;
  return c.var.world.consultations.list
    .filter((consultation) => consultation.isOpenTo(account))
    .sort((one, other) => other.created_at - one.created_at);
}

function threadRecord(c: Call, consultation: Consultation) {
  const { owner, expert, ...facts } = consultation;
  return {
    ...facts,
    unread: false,
    thread_user_photos: [],
    user: person(c, owner),
    styler: expert && { id: expert, user: person(c, expert) },
    messages: c.var.world.consultations.messagesOf(consultation),
  };
}

function person(c: Call, id: number) {
  const { first_name, last_name } = c.var.world.accounts.find(id)!;
  const kept = c.var.world.profiles.of(id).picture;
  return { id, first_name, last_name, avatar_image: kept && picture(c, kept) };
}
