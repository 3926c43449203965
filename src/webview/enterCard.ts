import $ from 'jquery';
import { type CardAddress, openCardSession, saveCard } from '@/shared/utils/cardSession';
import { CardFrame } from '@/views/CardFrame';

/** Shows the card form, and saves the entered card in the wallet. Returns the card's id there. */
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
