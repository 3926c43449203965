import process from 'node:process';
import { startServices } from './server.ts';

const { origin, world } = await startServices({
  port: Number(process.env.PORT) || 4100,
  dev: process.argv.includes('--dev'),
});

console.log(`\nBrindlo is at ${origin}\n\nAccounts to sign in with:`);
for (const account of world.accounts.list) {
  const kind = account.kind === 'users' ? 'pet owner' : 'expert';
  console.log(`  ${account.email}  ${account.password}  (${kind})`);
}

world.registration.deliver = ({ to, subject, code, page }) =>
  console.log(`\nE-mail to ${to}: ${subject}\n  ${origin}${page}  (code ${code})`);
