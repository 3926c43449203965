import { html } from 'hono/html';
import { type Call, field, found, Refusal, routes } from '../http.ts';

/**
 * The e-commerce service's hosted page for entering a card. It shows the form again when the bank refuses the card.
 * When the bank accepts the card, a guest returns to the app at once. A signed-in customer first sees "Saving your card…".
 */
export const cardPage = routes();

cardPage.onError((error, c) => {
  if (!(error instanceof Refusal)) throw error;
  return c.html(frame('This page is no longer valid. Please start again.'), error.status);
});

const sessionOf = (c: Call) => found(c.var.world.wallet.session(c.req.param('session')));

cardPage.get('/:session', (c) => {
  sessionOf(c);
  return c.html(form());
});

cardPage.post('/:session', (c) => {
  const session = sessionOf(c);
  const number = field(c, 'number').replace(/\D/g, '');
  const refusal = refusalOf(number);
  if (refusal) return c.html(form(refusal, field(c, 'nickname')));
  session.card = {
    nickname: field(c, 'nickname').trim(),
    card_name: number.startsWith('4') ? 'Visa' : 'Mastercard',
    lastfour: number.slice(-4),
  };
  return session.owner ? c.html(saving(session.returnAddress)) : c.redirect(session.returnAddress, 303);
});

cardPage.post('/:session/cancel', (c) => c.redirect(`${sessionOf(c).returnAddress}?statusCode=201`, 303));

function refusalOf(number: string): string {
  if (number.length < 12 || number.length > 19) return 'This card number isn’t complete.';
  return number.endsWith('0002') ? 'Your bank refused this card. Please use another one.' : '';
}

const frame = (content: unknown) => html`<!doctype html>
  <html lang="en">
    <meta charset="utf-8" />
    <meta name="viewport" content="width=device-width" />
    <title>Your card</title>
    <style>
      body { max-width: 26rem; margin: 0 auto; padding: 1rem; font: 1rem/1.5 system-ui; color: #222; }
      input { font-weight: 400; }
      h1 { margin: 0; font-size: 1.25rem; }
      label { display: block; margin: 0.75rem 0; font-weight: 600; }
      input, button { box-sizing: border-box; width: 100%; min-height: 2.75rem; padding: 0.5rem 0.75rem; font: inherit; }
      input { border: 1px solid #777; border-radius: 0.375rem; }
      button { margin-top: 0.75rem; border: 1px solid #2c4a9a; border-radius: 0.375rem; color: #2c4a9a; background: #fff; }
      button.main { color: #fff; background: #2c4a9a; }
      [role='alert'] { color: #a11; font-weight: 600; }
      .pair { display: flex; gap: 1rem; }
    </style>
    <body>
      ${content}
    </body>
  </html>`;

const form = (refusal = '', nickname = '') =>
  frame(html`
    <form method="post">
      <h1>Your card</h1>
      ${refusal && html`<p role="alert">${refusal}</p>`}
      <label>Card number <input name="number" inputmode="numeric" autocomplete="cc-number" required /></label>
      <div class="pair">
        <label>Expires <input name="expires" placeholder="MM/YY" autocomplete="cc-exp" required /></label>
        <label>Security code <input name="cvc" inputmode="numeric" autocomplete="cc-csc" required /></label>
      </div>
      <label>Name this card (optional) <input name="nickname" value="${nickname}" /></label>
      <button class="main">Save card</button>
    </form>
    <form method="post" id="cancel"><button>Cancel</button></form>
    <script>
      document.getElementById('cancel').action = location.pathname + '/cancel';
    </script>
  `);

const saving = (returnAddress: string) =>
  frame(html`
    <p role="status">Saving your card…</p>
    <a href="${returnAddress}">Go on</a>
    <script>
      // Browsers leave a page out of the history if it opens the next page before it has loaded.
      // This page waits, because the real card page is in the history, and the "back" button leads to it.
      addEventListener('load', () => setTimeout(() => document.querySelector('a').click()));
    </script>
  `);
