/**
 * The storage key for the time of a sign-in, which also serves as its id. Local storage contains the current sign-in.
 * Session storage contains the sign-in that the data of this tab belongs to.
 */
const key = 'signed_in_at';

/**
 * The storage key for the last sign-in that has expired. All tabs of this sign-in keep the typed text, so that the
 * same person can continue.
 */
const endedKey = 'ended_sign_in';

/** The entries of local storage that stay when the account changes. */
const ofDevice = ['cookies', endedKey, 'paidQuestions'];
/** The entries of session storage that stay when the account changes. */
const ofTab = ['currentNavigationId', 'navigationHistory', 'sessionId'];

/**
 * The entries of local storage that visitors keep when they sign in: their cart, and the practice they want to join.
 */
const ofVisitor = ['cart', 'practice'];

/** The functions that `onAccountChange` has received. */
const listeners: (() => void)[] = [];

/** The last sign-in whose data this document has shown. */
let shown = '';

/**
 * Runs `forget` when the account of this tab changes. Use it to delete an account's data that a module has in memory:
 * `onAccountChange(() => drafts.clear())`. Local and session storage are emptied without it. `forget` doesn't run
 * when a visitor signs in, because the visitor's data then belongs to the account.
 */
export function onAccountChange(forget: () => void): void {
  listeners.push(forget);
}

/** Notes that the current sign-in has expired. Call it before `endAccount`. */
export function noteEnd(): void {
  localStorage.setItem(endedKey, localStorage.getItem(key) ?? '');
}

/** Deletes the stored data of the account. Call it at a log-out, and before the tokens of a new sign-in are stored. */
export function endAccount(): void {
  empty(localStorage, localStorage.getItem(key) ? ofDevice : [...ofDevice, ...ofVisitor]);
  leaveAccount();
}

/** Makes all data that is stored from now on belong to a new sign-in. Call it when the tokens have been stored. */
export function beginAccount(): void {
  const name = String(Date.now());
  localStorage.setItem(key, name);
  sessionStorage.setItem(key, name);
  shown = name;
}

/**
 * Calls `restart` when another tab has signed out, or has signed somebody in. `restart` has to call `follow`, which
 * deletes the previous account's data from this tab, and then load the app again. `goesOn` is true if people can
 * continue what they were doing, because they were visitors, or because their sign-in has expired.
 */
export function followOtherTabs(restart: (follow: () => void, goesOn: boolean) => void): void {
  const look = ({ persisted = false }: Partial<PageTransitionEvent>) => {
    // When people go back, the browser can show a cached document, whose sign-in may be older than that of the tab.
    const own = persisted ? shown : (sessionStorage.getItem(key) ?? '');
    if (own === (localStorage.getItem(key) ?? '')) return follow();
    document.documentElement.hidden = persisted;
    const leave = () => {
      follow();
      // A later document has deleted the stored data already, but the cached document still has its own data in memory.
      if (persisted && own) for (const forget of listeners) forget();
    };
    restart(leave, !own || own === localStorage.getItem(endedKey));
  };
  follow();
  shown = sessionStorage.getItem(key) ?? '';
  for (const event of ['storage', 'pageshow']) window.addEventListener(event, look);
}

/** If this tab has data of another sign-in than the current one, deletes this data. */
function follow(): void {
  const present = localStorage.getItem(key) ?? '';
  if (present === (sessionStorage.getItem(key) ?? '')) return;
  leaveAccount();
  sessionStorage.setItem(key, present);
}

/** Deletes the account's data from session storage and from memory, unless this tab belongs to a visitor. */
function leaveAccount(): void {
  if (!sessionStorage.getItem(key)) return;
  empty(sessionStorage, ofTab);
  for (const forget of listeners) forget();
}

/** Deletes all entries except `kept`. With a `clear()`, other tabs would miss the `kept` entries for a moment. */
function empty(storage: Storage, kept: string[]): void {
  for (const name of namesIn(storage)) if (!kept.includes(name)) storage.removeItem(name);
}

export const namesIn = (storage: Storage): string[] =>
  Array.from({ length: storage.length }, (_, index) => storage.key(index)!);
