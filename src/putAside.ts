import { namesIn } from '@/lib/account';

const key = 'putAside';

interface Held {
  storage: Record<string, string>;
  /** The page that people were on, when something typed waits there. */
  address?: string;
}

/**
 * A phone may drop the app while something else is looked at, and its session storage with it: the next start takes both up
 * again. On the web a tab keeps its own.
 */
if (import.meta.env.MODE === 'phone') {
  const held: Held | null = JSON.parse(localStorage.getItem(key) ?? 'null');
  localStorage.removeItem(key);
  if (held && !sessionStorage.length) {
    for (const [name, text] of Object.entries(held.storage)) sessionStorage.setItem(name, text);
    if (!location.hash && held.address) history.replaceState(null, '', held.address);
  }
  // Behind the document's own listeners, which write down what is typed.
  window.addEventListener('visibilitychange', hold);
}

function hold(): void {
  if (document.visibilityState === 'visible') {
    localStorage.removeItem(key);
    return;
  }
  const storage = Object.fromEntries(
    namesIn(sessionStorage).map((name) => [name, sessionStorage.getItem(name)!]),
  );
  const address = storage.typedText && location.hash;
  localStorage.setItem(key, JSON.stringify({ storage, address } satisfies Held));
}
