/** Names a sign-in: in local storage the present one, in session storage the one whose things this tab holds. */
const key = 'signed_in_at';

/** The last sign-in that the service itself has ended. Its tabs keep what was typed, for the same person to go on. */
const endedKey = 'ended_sign_in';

/** What belongs to the device and to the tab, whoever is signed in. */
const ofDevice = ['cookies', endedKey, 'paidQuestions'];
const ofTab = ['currentNavigationId', 'navigationHistory', 'sessionId'];

/** A visitor's full cart goes with them into their account, and the practice that they want to join. */
const ofVisitor = ['cart', 'practice'];

const endings: (() => void)[] = [];

/** The last sign-in whose data this document has shown. */
let shown = '';

/**
 * What belongs to an account ends with it: all of local and session storage goes by itself, and what a module keeps in
 * memory goes here: `onAccountChange(() => drafts.clear())`. What a visitor wrote goes with them when they sign in.
 */
export function onAccountChange(forget: () => void): void {
  endings.push(forget);
}

/** The service has ended the sign-in: call it before what belongs to it goes. */
export function noteEnd(): void {
  localStorage.setItem(endedKey, localStorage.getItem(key) ?? '');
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
  shown = name;
}

/**
 * This tab follows when another one signs out or signs somebody else in, also while it was closed or asleep. `restart` calls
 * `follow`; `goesOn` says that people may go on here: a visitor, or somebody whom the service has signed out.
 */
export function followOtherTabs(restart: (follow: () => void, goesOn: boolean) => void): void {
  const look = ({ persisted = false }: Partial<PageTransitionEvent>) => {
    // A document that the browser kept to go back to still shows its own sign-in, which this tab may have left since.
    const own = persisted ? shown : (sessionStorage.getItem(key) ?? '');
    if (own === (localStorage.getItem(key) ?? '')) return follow();
    document.documentElement.hidden = persisted;
    restart(follow, !own || own === localStorage.getItem(endedKey));
  };
  follow();
  shown = sessionStorage.getItem(key) ?? '';
  for (const event of ['storage', 'pageshow']) window.addEventListener(event, look);
}

function follow(): void {
  const present = localStorage.getItem(key) ?? '';
  if (present === (sessionStorage.getItem(key) ?? '')) return;
  leaveAccount();
  sessionStorage.setItem(key, present);
}

function leaveAccount(): void {
  if (!sessionStorage.getItem(key)) return;
  empty(sessionStorage, ofTab);
  for (const forget of endings) forget();
}

/** Other tabs look on: what is kept is there all the time. */
function empty(storage: Storage, kept: string[]): void {
  for (const name of namesIn(storage)) if (!kept.includes(name)) storage.removeItem(name);
}

export const namesIn = (storage: Storage): string[] =>
  Array.from({ length: storage.length }, (_, index) => storage.key(index)!);
