import { namesIn, onAccountChange } from '@/lib/account';
import { type Field, isChoice, isTouched } from '@/lib/fields';
import type { PageRecord } from '@/navigation/Navigator';
import { UserManager } from '@/util/UserManager';

/** What was typed on a page: its address, and its place in the browser's history. */
interface TypedPage {
  address: string;
  place: number;
  fields: Record<string, string | boolean>;
}

interface Kept {
  /** The account's id; none for a visitor, whose text goes to whoever signs in. */
  owner?: number;
  pages: TypedPage[];
  /** What the tab held for the account, such as the earlier steps of what was asked. */
  storage: Record<string, string>;
  /** The things that this person was about to order. */
  cart?: string | null;
}

const key = 'typedText';
/**
 * Passwords, also while they are shown, cards and codes; files can't be kept. Templates mark other secrets, and what is saved
 * as soon as it changes: to fill that in again would undo what was changed elsewhere.
 */
const unkept =
  '[type="password"], [autocomplete$="password"], [autocomplete^="cc-"], [autocomplete="one-time-code"], [data-unkept], [data-unkept] *, [type="file"], [type="search"]';

/** What still waits for its fields. */
let kept: Kept | undefined;
/** Whose tab this is, also when another one has just signed them out. */
let reader: number | undefined;

/**
 * Call it before the app itself takes pages away: what people have typed there is in its fields again when they are back.
 * `leave` ends their session first, whose things then wait for the same account.
 */
export function keepTypedText(leave = () => {}): void {
  const pages = [...(kept?.pages ?? []), ...typedPages()];
  const stored = namesIn(sessionStorage).map((name) => [name, sessionStorage.getItem(name)!] as const);
  const owner = reader;
  const fullCart = localStorage.getItem('cart');
  leave();
  const cart = localStorage.getItem('cart') ? null : fullCart;
  const lost = stored.filter(([name]) => name !== key && sessionStorage.getItem(name) === null);
  // A visitor may be the one whose things still wait here, on the way back to them.
  if ((!pages.length && !lost.length && !cart) || (!owner && readNote()?.owner)) return;
  const note: Kept = { owner, pages, storage: Object.fromEntries(lost), cart };
  sessionStorage.setItem(key, JSON.stringify(note));
}

const readNote = (): Kept | null => JSON.parse(sessionStorage.getItem(key) ?? 'null');

/** After a start or a sign-in: this person gets back what was kept; somebody else is led to nothing of it. */
export function returnTypedText(): void {
  const note = readNote();
  reader = UserManager.getUserId();
  document.addEventListener('visibilitychange', followSight);
  // Its owner may still sign in.
  if (!note || (note.owner && !reader)) return;
  if (note.owner && note.owner !== reader) {
    sessionStorage.removeItem(key);
    globalThis.previousUrl &&= '/';
    return;
  }
  for (const [name, text] of Object.entries(note.storage)) {
    if (sessionStorage.getItem(name) === null) sessionStorage.setItem(name, text);
  }
  if (note.cart && !localStorage.getItem('cart')) localStorage.setItem('cart', note.cart);
  watcher.observe(document.body, { childList: true, subtree: true });
  keepWaiting(note.pages);
}

/** The rest waits for its pages, also when people reload the one that they see. */
function keepWaiting(pages: TypedPage[]): void {
  kept = { owner: reader, pages: pages.filter(({ fields }) => Object.keys(fields).length), storage: {} };
  if (kept.pages.length) sessionStorage.setItem(key, JSON.stringify(kept));
  else {
    sessionStorage.removeItem(key);
    watcher.disconnect();
  }
}

/** People reload a page, and phones drop it while something else is looked at: neither says so before. */
function followSight(): void {
  if (document.visibilityState === 'hidden') keepTypedText();
  else if (reader || !readNote()?.owner) keepWaiting(kept?.pages ?? []);
}

onAccountChange(() => {
  document.removeEventListener('visibilitychange', followSight);
  kept = undefined;
  reader = undefined;
});

/** Fields come with their page, later with what it loads, or with a dialog. */
const watcher = new MutationObserver(() => {
  const { actualPage: page, cachedPages, navigationType } = globalThis.app ?? {};
  if (!kept || !page) return;
  // A sign-in may lead back from another place.
  const isFirst = cachedPages!.length === 1;
  // Nobody gets back to what stood where a link has led.
  const isGone = ({ place }: TypedPage) => !isFirst && navigationType === 'navigate' && place >= page.place;
  if (kept.pages.some(isGone)) keepWaiting(kept.pages.filter((typed) => !isGone(typed)));
  const typed = kept.pages.findLast(
    ({ address, place }) => address === addressOf(page) && (isFirst || place === page.place),
  );
  if (!typed) return;
  const { fields } = typed;
  const ready = [...fieldsOf(page)].filter(([name, field]) => canHold(field, fields[name]));
  for (const [name, field] of ready) {
    // A choice may have drawn anew what belongs to it: the rest waits for that.
    if (!field.isConnected) continue;
    fillIn(field, fields[name]!);
    delete fields[name];
  }
  if (ready.length) keepWaiting(kept.pages);
});

function fillIn(field: Field, text: string | boolean): void {
  if (read(field) === text) return;
  if (typeof text === 'boolean') (field as HTMLInputElement).checked = text;
  else field.value = text;
  for (const type of ['input', 'change']) field.dispatchEvent(new Event(type, { bubbles: true }));
}

/** Of the page on screen all that people have chosen, and of those kept to go back to what was typed. */
const typedPages = (): TypedPage[] =>
  (globalThis.app?.cachedPages ?? [])
    .filter((page) => page === app.actualPage || page.view.hasTypedText())
    .map((page) => {
      const touched = [...fieldsOf(page)].filter(([, field]) => isTouched(field));
      const fields = Object.fromEntries(touched.map(([name, field]) => [name, read(field)]));
      return { address: addressOf(page), place: page.place, fields };
    })
    .filter((page): page is TypedPage => page.address !== undefined && Object.keys(page.fields).length > 0);

/** None for a page that has done its work, where another one takes its place. */
function addressOf({ place }: PageRecord): string | undefined {
  const address = app.navigationHistory[place]?.fragment;
  return place === app.place && app.history.getFragment() !== address ? undefined : address;
}

/** By what the page calls them; those with one name are told apart by their order. */
function fieldsOf({ view }: PageRecord): Map<string, Field> {
  const fields = new Map<string, Field>();
  const places = view.isCurrent ? view.$el.add('#modalmanager') : view.$el;
  for (const field of places.find('input, select, textarea').not(unkept).get() as Field[]) {
    const title = field.getAttribute('aria-label') ?? field.labels?.[0]?.textContent?.trim();
    let name = field.name || field.id || title || '';
    if (isChoice(field)) name += `=${field.value}`;
    while (fields.has(name)) name += "'";
    fields.set(name, field);
  }
  return fields;
}

const read = (field: Field): string | boolean => (isChoice(field) ? field.checked : field.value);

/** The choices of a list may still be on their way. */
const canHold = (field: Field, text?: string | boolean): boolean =>
  text !== undefined && (!('options' in field) || [...field.options].some(({ value }) => value === text));
