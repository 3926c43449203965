import { readFile } from 'node:fs/promises';
import { html } from 'hono/html';
import { routes } from '../http.ts';

/** The sign-in providers, such as Google: their browser scripts, and the window in which people choose an account. */
export const signInProviders = routes();

export interface ProviderPerson {
  email: string;
  firstName: string;
  lastName: string;
}

/** Makes a provider's token for a person. The app sends this token to Brindlo's own API, to sign the person in. */
export const tokenOf = (person: ProviderPerson): string =>
  Buffer.from(JSON.stringify(person)).toString('base64url');

/** Returns the person whom a provider's token was made for, or undefined when the token is invalid. */
export function personOf(token: string): ProviderPerson | undefined {
  try {
    return JSON.parse(Buffer.from(token, 'base64url').toString());
  } catch {
    return undefined;
  }
}

signInProviders.get('/:provider{(apple|google|social)\\.js}', async (c) => {
  c.header('Content-Type', 'text/javascript');
  return c.body(await readFile(new URL('./sdk.js', import.meta.url), 'utf8'));
});

signInProviders.get('/ask', (c) => {
  const known = c.var.world.accounts.list.map((account) => ({
    email: account.email,
    firstName: account.first_name,
    lastName: account.last_name,
  }));
  const people = [...known, { email: 'newcomer@brindlo.test', firstName: 'Nina', lastName: 'Newcomer' }];
  return c.html(html`<!doctype html>
    <html lang="en">
      <title>Sign in with ${c.req.query('provider')}</title>
      <style>
        body { font: 1rem system-ui; margin: 2rem; }
        button { display: block; width: 100%; margin: 0.5rem 0; padding: 0.75rem; font: inherit; }
      </style>
      <h1>Sign in with ${c.req.query('provider')}</h1>
      <p>This window stands in for the provider's own.</p>
      ${people.map(
        (person) =>
          html`<button data-person="${JSON.stringify({ ...person, token: tokenOf(person) })}">
            Continue as ${person.firstName} ${person.lastName}
          </button>`,
      )}
      <button>Cancel</button>
      <script>
        document.addEventListener('click', ({ target }) => {
          if (!target.matches('button')) return;
          opener.postMessage(JSON.parse(target.dataset.person ?? null), location.origin);
        });
      </script>
    </html>`);
});
