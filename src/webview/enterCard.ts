import $ from 'jquery';
import { type CardAddress, openCardSession, saveCard } from '@/shared/utils/cardSession';
import { CardFrame } from '@/views/CardFrame';

/** Has the person enter a card for the wallet; its number there. */
export async function enterCard(address?: CardAddress): Promise<number> {
  const frame = new CardFrame(await openCardSession(address));
  frame.once('cancelled', () => $('#page-container').text('No card was saved. You can close this window.'));
  const isEntered = new Promise((entered) => frame.once('entered', entered));
  $('#page-container').append(frame.el);
  await isEntered;
  frame.remove();
  const { id } = await saveCard(frame.session.SessionId);
  return id;
}
