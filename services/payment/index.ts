import { readFile } from 'node:fs/promises';
import { html } from 'hono/html';
import { loadSettings } from '../../tools/settings.ts';
import { field, found, refusals, refuse, routes } from '../http.ts';

/**
 * The card service and the wallet: their browser scripts, and the requests that these scripts send.
 * Any card number of 12 to 19 digits can pay, with two exceptions for tests: a card that ends in 0002 is always refused,
 * and a card that ends in 0003 is refused once, when it is first charged.
 */
export const payment = routes();

payment.onError(refusals(({ errors }) => errors as object));

const settings = loadSettings('local');

payment.get('/:script{(cards|wallet)\\.js}', async (c) => {
  c.header('Content-Type', 'text/javascript');
  return c.body(await readFile(new URL(c.req.param('script'), import.meta.url), 'utf8'));
});

payment.post('/cards', (c) => {
  if (field(c, 'key') !== settings.STRIPE_KEY) refuse(401, { message: 'This key is unknown.' });
  const number = field(c, 'number').replace(/\s/g, '');
  const month = Number(field(c, 'exp_month'));
  const year = Number(field(c, 'exp_year'));
  const lastDay = new Date(year < 100 ? 2000 + year : year, month);
  const say = (param: string, message: string) => refuse(400, { param, message });
  if (!/^\d{12,19}$/.test(number)) say('number', 'This card number isn’t complete.');
  if (!(month >= 1 && month <= 12)) say('exp_month', 'This month doesn’t exist.');
  if (!(lastDay.getTime() > c.var.world.clock.now)) say('exp_year', 'This card has expired.');
  if (!/^\d{3,4}$/.test(field(c, 'cvc'))) say('cvc', 'The security code has 3 or 4 digits.');
  if (number.endsWith('0002')) say('number', 'Your bank refused this card. Please use another one.');
  return c.json({ id: c.var.world.paymentProviders.addCard(number) });
});

payment.post('/orders', (c) => {
  const [unit] = c.var.call.body.purchase_units as { amount: { value: string } }[];
  return c.json({ id: c.var.world.paymentProviders.addOrder(Number(unit!.amount.value)).id });
});

payment.post('/orders/:id/authorize', (c) => {
  const order = found(c.var.world.paymentProviders.orders.find(({ id }) => id === c.req.param('id')));
  order.isAuthorized = true;
  return c.json({ id: order.id, status: 'COMPLETED', payer: { email_address: 'payer@wallet.test' } });
});

payment.get('/wallet', (c) =>
  c.html(html`<!doctype html>
    <html lang="en">
      <title>PayPal</title>
      <style>
        body { font: 1rem system-ui; margin: 2rem; }
        button { display: block; width: 100%; margin: 0.5rem 0; padding: 0.75rem; font: inherit; }
      </style>
      <h1>PayPal</h1>
      <p>This window stands in for the wallet's own.</p>
      <button value="approved">Agree and pay</button>
      <button>Cancel</button>
      <script>
        document.addEventListener('click', ({ target }) => {
          if (target.matches('button')) opener.postMessage(target.value, '*');
        });
      </script>
    </html>`),
);
