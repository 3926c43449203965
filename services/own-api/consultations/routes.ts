import {
  answer,
  answerPage,
  type Call,
  field,
  found,
  named,
  refuse,
  refuseAny,
  type SignedInCall,
  signedInRoutes,
} from '../../http.ts';
import { newId } from '../../records.ts';
import { picture, receivePicture } from '../../uploads/index.ts';
import { Consultation } from './state.ts';

/** Consultations: the lists, the chat, and the actions of owners and experts. */
export const signedIn = signedInRoutes();

signedIn.use(async (c, next) => {
  c.var.world.consultations.expireOverdue();
  await next();
});

signedIn.get('/api/consultations/active', (c) =>
  answer(
    c,
    accessibleConsultations(c)
      .filter(({ isFinished }) => !isFinished)
      .map((consultation) => threadRecord(c, consultation)),
  ),
);

signedIn.get('/api/consultations/finished', (c) =>
  answerPage(
    c,
    accessibleConsultations(c)
      .filter(({ isFinished }) => isFinished)
      .map((consultation) => threadRecord(c, consultation)),
  ),
);

signedIn.get('/api/:kind{users|stylers}/me/threads/:id', (c) => {
  const { account } = c.var;
  const consultation = named(c, c.var.world.consultations);
  // Experts can read all consultations, so that they see when another expert has already accepted one.
  if (account.kind === 'users' && consultation.owner !== account.id)
    refuse(403, 'This belongs to someone else.');
  return answer(c, threadRecord(c, consultation));
});

signedIn.post('/api/users/me/threads', (c) => {
  const { world, account } = c.var;
  const uniqHash = field(c, 'uniqHash');
  // The app repeats a request with the same `uniqHash` when the first response got lost.
  const same = world.consultations.list.find(
    (other) => uniqHash && other.owner === account.id && other.uniqHash === uniqHash,
  );
  if (same) return answer(c, threadRecord(c, same));
  const title = field(c, 'title').trim();
  const description = field(c, 'description').trim();
  refuseAny({
    title: (!title || title.length > 30) && 'Please give it a title of up to 30 characters.',
    description: (!description || description.length > 500) && 'Please describe it in up to 500 characters.',
  });
  const expert = Number(field(c, 'expert_id')) || null;
  const price = expert && {
    thread_price: world.profiles.of(found(world.accounts.find(expert)).id).expert.new_thread_price,
  };
  // An unpaid consultation with the same title is an earlier attempt, for example one whose photo upload failed. The
  // new consultation replaces it.
  const isFirstTry = (other: Consultation) =>
    other.owner === account.id && other.status === 0 && other.title === title;
  world.consultations.list.filter(isFirstTry).forEach((other) => {
    world.consultations.remove(other);
  });
  const consultation = new Consultation({
    owner: account.id,
    expert,
    title,
    description,
    uniqHash,
    ...price,
  });
  return answer(c, threadRecord(c, world.consultations.add(consultation)));
});

/** Owners and experts both upload their photos here. */
signedIn.post('/api/users/me/threads/:id/images', (c) => {
  const consultation = accessibleConsultation(c);
  const photo = { id: newId(), ...picture(c, receivePicture(c, 'image')) };
  consultation.thread_user_photos.push(photo);
  return answer(c, { thread_photos: consultation.thread_user_photos });
});

const tooLate = 'This consultation has changed meanwhile. Please open it again.';

/**
 * Adds the route for an action of the owner or the expert. `act` returns false when the status of the consultation
 * doesn't allow the action.
 */
function change(path: string, act: (consultation: Consultation, c: SignedInCall) => boolean): void {
  signedIn.get(path, (c) => {
    const isOwners = path.startsWith('/api/users/');
    if (isOwners !== (c.var.account.kind === 'users')) refuse(403, 'This is for the other side to do.');
    const consultation = named(c, c.var.world.consultations);
    if (!consultation.isOpenTo(c.var.account) || !act(consultation, c)) refuse(409, tooLate);
    return answer(c, threadRecord(c, consultation));
  });
}

change('/api/stylers/me/threads/:id/accept', (consultation, c) => consultation.accept(c.var.account.id));
change('/api/stylers/me/threads/:id/reject', (consultation) => consultation.moveTo(4));
change('/api/stylers/me/threads/:id/endrequest', (consultation) => consultation.moveTo(6));
change('/api/users/me/threads/:id/finish', (consultation) => consultation.moveTo(7));
change('/api/users/me/threads/:id/rate/:rating{[1-5]}', (consultation, c) =>
  consultation.rateWith(Number(c.req.param('rating'))),
);

/** Returns the consultation whose id is in the path. Refuses callers who can't take part in it. */
function accessibleConsultation(c: SignedInCall): Consultation {
  const consultation = named(c, c.var.world.consultations);
  return consultation.isOpenTo(c.var.account) ? consultation : refuse(403, 'This belongs to someone else.');
}

/** Returns the consultations in which the caller can take part, the newest first. */
function accessibleConsultations(c: SignedInCall): Consultation[] {
  const { account } = c.var;
  return c.var.world.consultations.list
    .filter((consultation) => consultation.isOpenTo(account))
    .sort((one, other) => other.created_at - one.created_at);
}

function threadRecord(c: Call, consultation: Consultation) {
  const { owner, expert, uniqHash, ...facts } = consultation;
  return {
    ...facts,
    // With status 5, the owner pays for a follow-up next, not for the consultation itself.
    thread_price: facts.status === 5 ? facts.thread_follow_up_price : facts.thread_price,
    unread: false,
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
