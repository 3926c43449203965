import process from 'node:process';
import { loadSettings } from '../tools/settings.ts';
import { people } from './seeds/people.ts';
import { startServices } from './server.ts';

const port = Number(process.env.PORT) || 4100;
const dev = process.argv.includes('--dev');
const services = await startServices({ port, dev }).catch((error) => {
  if (error.code !== 'EADDRINUSE') throw error;
  console.error(`Port ${port} is in use. Name another one: PORT=${port + 1} npm start`);
  process.exit(1);
});

const { origin, world } = services;
// In development, the services restart after every change of their code. This call keeps people signed in.
if (dev) world.accounts.rememberEverybody();

// An environment variable replaces the setting of the same name, except `ENV`, which some shells use themselves.
const { ENV, ...known } = loadSettings('local');
services.settings = Object.fromEntries(
  Object.keys(known).flatMap((name) => (name in process.env ? [[name, process.env[name]!]] : [])),
);

const accounts = Object.values(people).map(
  ({ email, password, story }) => `  ${email.padEnd(23)}${password.padEnd(21)}${story}`,
);
console.log(`
Brindlo is at ${origin}

Accounts to sign in with:
${accounts.join('\n')}

E-mails that Brindlo sends, and calls that no local service answers yet, show here.`);

world.registration.deliver = ({ to, subject, code, page }) =>
  console.log(`\nE-mail to ${to}: ${subject}\n  ${origin}${page}  (code ${code})`);
