/** Names a sign-in: in local storage the present one, in session storage the one whose things this tab holds. */
const key = 'signed_in_at';

/** What belongs to the device and to the tab, whoever is signed in. */
const ofDevice = ['cookies'];
const ofTab = ['currentNavigationId', 'navigationHistory', 'sessionId'];

/** A visitor's full cart goes with them into their account, and the practice that they want to join. */
const ofVisitor = ['cart', 'practice'];

const endings: (() => void)[] = [];

/**
 * What belongs to an account ends with it: all of local and session storage goes by itself, and what a module keeps in
 * memory goes here: `onAccountChange(() => drafts.clear())`. What a visitor wrote goes with them when they sign in.
 */
export function onAccountChange(forget: () => void): void {
  endings.push(forget);
}

/** Signed out, or about to sign in. */
export function endAccount(): void {
  empty(localStorage, localStorage.getItem(key) ? ofDevice : [...ofDevice, ...ofVisitor]);
  leaveAccount();
}

/** Everything that is kept from now on belongs to the account whose tokens were just stored. */
export function beginAccount(): void {
  const name = String(Date.now());
  localStorage.setItem(key, name);
  sessionStorage.setItem(key, name);
}

/** This tab follows when another one signs out or signs somebody else in, also while it was closed or asleep. */
export function followOtherTabs(restart: (wasVisitor: boolean) => void): void {
  follow();
  for (const event of ['storage', 'pageshow']) {
    window.addEventListener(event, () => {
      const wasVisitor = !sessionStorage.getItem(key);
      if (follow()) restart(wasVisitor);
    });
  }
}

function follow(): boolean {
  const present = localStorage.getItem(key) ?? '';
  if (present === (sessionStorage.getItem(key) ?? '')) return false;
  leaveAccount();
  sessionStorage.setItem(key, present);
  return true;
}

function leaveAccount(): void {
  if (!sessionStorage.getItem(key)) return;
  empty(sessionStorage, ofTab);
  for (const forget of endings) forget();
}

function empty(storage: Storage, kept: string[]): void {
  const texts = kept.map((name) => [name, storage.getItem(name)] as const);
  storage.clear();
  for (const [name, text] of texts) if (text !== null) storage.setItem(name, text);
}
