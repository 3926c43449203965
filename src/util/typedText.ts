import { namesIn, onAccountChange } from '@/lib/account';
import { type Field, isChoice, isTouched } from '@/lib/fields';
import { nowhere, type PageRecord } from '@/navigation/Navigator';
import { UserManager } from '@/util/UserManager';

/** What people have typed and chosen on a page. */
interface TypedPage {
  address: string;
  /** The position of the page in the browser's history. */
  place: number;
  /** The values of the changed fields, by the names that `fieldsOf` gives them. */
  fields: Record<string, string | boolean>;
}

interface Kept {
  /** The id of the account. Missing for a visitor, whose text belongs to the account that signs in next. */
  owner?: number;
  pages: TypedPage[];
  /** The account's data in session storage, such as the answers from earlier steps of a questionnaire. */
  storage: Record<string, string>;
  cart?: string | null;
}

const key = 'typedText';
/**
 * The fields that aren't stored: passwords, also visible ones, cards, one-time codes, searches, and files, which can't
 * be stored. Templates mark more fields with `data-unkept`. These contain other secrets, or are saved as soon as they
 * change, so that filling them in again could undo a later change.
 */
const unkept =
  '[type="password"], [autocomplete$="password"], [autocomplete^="cc-"], [autocomplete="one-time-code"], [data-unkept], [data-unkept] *, [type="file"], [type="search"]';

/** The typed text that hasn't been filled in again yet, because its fields aren't in the document. */
let kept: Kept | undefined;
/** The id of the signed-in account. If another tab signs out, storage no longer has the id, but this variable does. */
let accountId: number | undefined;

/**
 * Stores what people have typed. Call this before the app itself reloads or removes pages. `returnTypedText` fills the
 * text in again later. If `leave` ends the session, the data that the log-out removes is stored, too, until the same
 * account signs in again.
 */
export function keepTypedText(leave = () => {}): void {
  const pages = [...(kept?.pages ?? []), ...typedPages()];
  const stored = namesIn(sessionStorage).map((name) => [name, sessionStorage.getItem(name)!] as const);
  const owner = accountId;
  const fullCart = localStorage.getItem('cart');
  leave();
  const cart = localStorage.getItem('cart') ? null : fullCart;
  const lost = stored.filter(([name]) => name !== key && sessionStorage.getItem(name) === null);
  // A visitor's text doesn't replace the stored text of an account. The visitor may be about to log in to that account.
  if ((!pages.length && !lost.length && !cart) || (!owner && readNote()?.owner)) return;
  const note: Kept = { owner, pages, storage: Object.fromEntries(lost), cart };
  sessionStorage.setItem(key, JSON.stringify(note));
}

const readNote = (): Kept | null => JSON.parse(sessionStorage.getItem(key) ?? 'null');

/**
 * Runs after every start of the app and every sign-in. Begins to fill in the stored text, if it belongs to this
 * account. If it belongs to another account, removes it, and the login doesn't lead back to that account's page.
 */
export function returnTypedText(): void {
  const note = readNote();
  accountId = UserManager.getUserId();
  document.addEventListener('visibilitychange', followVisibility);
  // The text of an account stays stored for a visitor, who may still log in to that account.
  if (!note || (note.owner && !accountId)) return;
  if (note.owner && note.owner !== accountId) {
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

/** Stores the text that isn't filled in yet, so that it isn't lost when people reload the page. */
function keepWaiting(pages: TypedPage[]): void {
  kept = { owner: accountId, pages: pages.filter(({ fields }) => Object.keys(fields).length), storage: {} };
  if (kept.pages.length) sessionStorage.setItem(key, JSON.stringify(kept));
  else {
    sessionStorage.removeItem(key);
    watcher.disconnect();
  }
}

/**
 * Stores the typed text whenever the page is hidden. This happens before a reload, and before a phone closes the app.
 * When the page is visible again, its text is still in the fields, so the stored copy is removed. If the account
 * has been signed out in the meantime, nothing is stored for it.
 */
function followVisibility(): void {
  if (document.visibilityState === 'hidden') keepTypedText();
  else if (accountId !== UserManager.getUserId()) return;
  else if (accountId || !readNote()?.owner) keepWaiting(kept?.pages ?? []);
}

onAccountChange(() => {
  document.removeEventListener('visibilitychange', followVisibility);
  kept = undefined;
  accountId = undefined;
});

/** Fills in the text when its fields appear: with the page, with content that loads later, or in a dialog. */
const watcher = new MutationObserver(() => {
  const { actualPage: page, cachedPages, navigationType } = globalThis.app ?? {};
  if (!kept || !page) return;
  // After a login, the first page can have another position in the history than before. Only its address counts.
  // In narrow windows, the login page is still sliding away then.
  const isFirst = cachedPages!.filter(({ place }) => place !== nowhere).length === 1;
  // A page that opens by a link replaces all later pages in the history, so their text is no longer needed.
  const isGone = ({ place }: TypedPage) => !isFirst && navigationType === 'navigate' && place >= page.place;
  if (kept.pages.some(isGone)) keepWaiting(kept.pages.filter((typed) => !isGone(typed)));
  const typed = kept.pages.findLast(
    ({ address, place }) => address === addressOf(page) && (isFirst || place === page.place),
  );
  if (!typed) return;
  const { fields } = typed;
  const ready = [...fieldsOf(page)].filter(([name, field]) => canHold(field, fields[name]));
  for (const [name, field] of ready) {
    // Filling in a field can replace other fields. Those are filled in when their new elements appear.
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

/** Returns the changed fields of the page on screen, and of the cached pages on which people have typed. */
const typedPages = (): TypedPage[] =>
  (globalThis.app?.cachedPages ?? [])
    .filter((page) => page === app.actualPage || page.view.hasTypedText())
    .map((page) => {
      const touched = [...fieldsOf(page)].filter(([, field]) => isTouched(field));
      const fields = Object.fromEntries(touched.map(([name, field]) => [name, read(field)]));
      return { address: addressOf(page), place: page.place, fields };
    })
    .filter((page): page is TypedPage => page.address !== undefined && Object.keys(page.fields).length > 0);

/** Returns the address of a page, or undefined if another page is replacing it: nobody can go back to it then. */
function addressOf({ place }: PageRecord): string | undefined {
  const address = app.navigationHistory[place]?.fragment;
  return place === app.place && app.history.getFragment() !== address ? undefined : address;
}

/**
 * Returns the fields of a page by name, id or label. Fields with the same name get additional apostrophes. If a page has
 * a form for each of several records, the form has the record's id in `data-record`, and the names contain it. Otherwise
 * the text for one record could appear in the form for another one.
 */
function fieldsOf({ view }: PageRecord): Map<string, Field> {
  const fields = new Map<string, Field>();
  const places = view.isCurrent ? view.$el.add('#modalmanager') : view.$el;
  for (const field of places.find('input, select, textarea').not(unkept).get() as Field[]) {
    const title = field.getAttribute('aria-label') ?? field.labels?.[0]?.textContent?.trim();
    let name = field.name || field.id || title || '';
    if (isChoice(field)) name += `=${field.value}`;
    const record = field.closest<HTMLElement>('[data-record]')?.dataset['record'];
    if (record) name += ` of ${record}`;
    while (fields.has(name)) name += "'";
    fields.set(name, field);
  }
  return fields;
}

const read = (field: Field): string | boolean => (isChoice(field) ? field.checked : field.value);

/** Returns whether a field can take this value. The options of a select field can still be loading. */
const canHold = (field: Field, text?: string | boolean): boolean =>
  text !== undefined && (!('options' in field) || [...field.options].some(({ value }) => value === text));
