import { afterAll, beforeEach, expect, test } from 'vitest';
import { people } from '../../seeds/people.ts';
import { startServices } from '../../server.ts';
import { World } from '../../world.ts';

const { emma, daniel, hannah, nina } = people;
const services = await startServices();
afterAll(() => services.close());
beforeEach(() => {
  services.world = new World();
});

/** Sends a request, such as "GET pets/301", to Brindlo's own API as this person. Returns the status and the parsed response. */
async function ask(person: { email: string }, call: string) {
  const { accounts } = services.world;
  const [method, path] = call.split(' ');
  const { access_token } = accounts.signIn(accounts.ofEmail(person.email)!);
  const headers = { authorization: `token ${access_token}` };
  const answer = await fetch(`${services.origin}/-/brindlo/api/${path}.json`, { method, headers });
  return { status: answer.status, ...((await answer.json()) as { data?: unknown; meta: object }) };
}

const refusal = { status: 403, meta: { code: 403, message: expect.any(String) } };

test.each([
  'GET pets/301/medicalhistory',
  'GET pets/301/prescriptions',
  'GET pets/301/labworks',
  'GET pets/301/reminders',
  'GET pets/301/appointments',
  'GET medicalhistory/401',
  'GET prescription/441',
  'GET labwork/451',
  'GET reminder/461',
  'GET appointments/481',
])('%s works for the owner and for experts, but not for other owners', async (call) => {
  expect(await ask(daniel, call)).toEqual(refusal);
  for (const person of [emma, hannah]) expect(await ask(person, call)).toMatchObject({ status: 200 });
});

test.each([
  ['POST pets/301', emma],
  ['DELETE pets/301', emma],
  ['POST pets/301/avatar', emma],
  ['POST pets/301/insurance', emma],
  ['POST pets/301/gallery/photos', emma],
  ['DELETE pets/301/gallery/photos/901', emma],
  ['POST pets/301/reminders', emma],
  ['PUT reminders/461/disable', emma],
  ['DELETE reminders/461', emma],
  ['POST prescription/441/refill', emma],
  ['GET wellness/claim/802', nina],
  ['POST wellness/planclaim/802/images', nina],
] as const)('%s works only for the owner', async (call, owner) => {
  for (const person of [daniel, hannah]) expect(await ask(person, call)).toEqual(refusal);
  expect((await ask(owner, call)).status).not.toBe(403);
});

test('a consultation is open to its owner and its expert, but not to other owners', async () => {
  for (const call of ['GET users/me/threads/401', 'POST users/me/threads/401/images']) {
    expect(await ask(daniel, call)).toEqual(refusal);
  }
  expect((await ask(emma, 'GET users/me/threads/401')).status).toBe(200);
  expect((await ask(hannah, 'GET stylers/me/threads/401')).status).toBe(200);
});

test('other owners see a pet without its health summary and its policy number', async () => {
  for (const call of ['GET pets/301', 'GET users/101/pets']) {
    const pet = [(await ask(daniel, call)).data].flat()[0];
    expect(pet).toMatchObject({ name: 'Biscuit', user: { id: emma.id } });
    expect(pet).not.toHaveProperty('summary');
    expect(pet).not.toHaveProperty('insurance_policy_number');
    expect([(await ask(hannah, call)).data].flat()[0]).toHaveProperty('summary');
  }
});
