import $ from 'jquery';
import { namesIn, onAccountChange } from '@/lib/account';
import { UserManager } from '@/util/UserManager';

type Field = HTMLInputElement | HTMLSelectElement | HTMLTextAreaElement;

interface Kept {
  /** The account's id; none for a visitor, whose text goes to whoever signs in. */
  owner?: number;
  /** The address of the page with the fields. */
  page?: string;
  fields: Record<string, string | boolean>;
  /** What the tab held for the account, such as the earlier steps of what was asked. */
  storage: Record<string, string>;
}

const key = 'typedText';
/** Passwords, also while they are shown, cards, codes, and what a template marks as secret; files can't be kept. */
const unkept =
  '[type="password"], [autocomplete$="password"], [autocomplete^="cc-"], [autocomplete="one-time-code"], [data-secret], [type="file"], [type="search"]';

/** What still waits for its fields. */
let kept: Kept | undefined;
/** Whose tab this is, also when another one has just signed them out. */
let reader: number | undefined;

/**
 * Call it before the app itself takes the page away: what people have typed there is in its fields again when they are back
 * at its address. `leave` ends their session first, whose things then wait for the same account.
 */
export function keepTypedText(leave = () => {}): void {
  const page = addressOfPage();
  const fields = page === undefined ? [] : [...fieldsOnScreen()].filter(([, field]) => isTouched(field));
  const stored = namesIn(sessionStorage).map((name) => [name, sessionStorage.getItem(name)!] as const);
  const owner = reader;
  leave();
  const lost = stored.filter(([name]) => name !== key && sessionStorage.getItem(name) === null);
  // A visitor may be the one whose things still wait here, on the way back to them.
  if ((!fields.length && !lost.length) || (!owner && readNote()?.owner)) return;
  const note: Kept = {
    owner,
    page,
    fields: Object.fromEntries(fields.map(([name, field]) => [name, read(field)])),
    storage: Object.fromEntries(lost),
  };
  sessionStorage.setItem(key, JSON.stringify(note));
}

const readNote = (): Kept | null => JSON.parse(sessionStorage.getItem(key) ?? 'null');

/** After a start or a sign-in: this person gets back what was kept; somebody else is led to nothing of it. */
export function returnTypedText(): void {
  const note = readNote();
  reader = UserManager.getUserId();
  // Its owner may still sign in.
  if (!note || (note.owner && !reader)) return;
  if (note.owner && note.owner !== reader) {
    sessionStorage.removeItem(key);
    globalThis.previousUrl = null;
    return;
  }
  for (const [name, text] of Object.entries(note.storage)) {
    if (sessionStorage.getItem(name) === null) sessionStorage.setItem(name, text);
  }
  kept = note;
  watcher.observe(document.body, { childList: true, subtree: true });
}

onAccountChange(() => {
  kept = undefined;
  reader = undefined;
});

/** Fields come with their page, later with what it loads, or with a dialog. */
const watcher = new MutationObserver(() => {
  const isThere = !!kept && globalThis.app?.actualPage?.fragment === kept.page;
  if (isThere) {
    sessionStorage.removeItem(key);
    fillIn(kept!.fields);
  } else if (!sessionStorage.getItem(key)) {
    // They have been there, and went on.
    watcher.disconnect();
  }
});

function fillIn(texts: Kept['fields']): void {
  for (const [name, field] of fieldsOnScreen()) {
    const text = texts[name];
    if (text === undefined || !canHold(field, text)) continue;
    delete texts[name];
    if (read(field) === text) continue;
    if (typeof text === 'boolean') (field as HTMLInputElement).checked = text;
    else field.value = text;
    for (const type of ['input', 'change']) field.dispatchEvent(new Event(type, { bubbles: true }));
  }
}

/** The address of the page on screen; none when it has done its work, and another one takes its place. */
function addressOfPage(): string | undefined {
  const { actualPage: page, history, place, navigationHistory } = globalThis.app ?? {};
  const address = page && navigationHistory![page.place]?.fragment;
  return page?.place === place && history!.getFragment() !== address ? undefined : address;
}

/** By what the page calls them; those with one name are told apart by their order. */
function fieldsOnScreen(): Map<string, Field> {
  const fields = new Map<string, Field>();
  const places = $(globalThis.activePage ?? []).add('#modalmanager');
  for (const field of places.find('input, select, textarea').not(unkept).get() as Field[]) {
    const title = field.getAttribute('aria-label') ?? field.labels?.[0]?.textContent?.trim();
    let name = field.name || field.id || title || '';
    if (isChoice(field)) name += `=${field.value}`;
    while (fields.has(name)) name += "'";
    fields.set(name, field);
  }
  return fields;
}

const isChoice = (field: Field): field is HTMLInputElement => ['checkbox', 'radio'].includes(field.type);

const read = (field: Field): string | boolean => (isChoice(field) ? field.checked : field.value);

function isTouched(field: Field): boolean {
  if (isChoice(field)) return field.checked !== field.defaultChecked;
  // What code writes into a hidden field is its default, too.
  return field.type === 'hidden' || !('defaultValue' in field) || field.value !== field.defaultValue;
}

/** The choices of a list may still be on their way. */
const canHold = (field: Field, text: string | boolean): boolean =>
  !('options' in field) || [...field.options].some(({ value }) => value === text);
