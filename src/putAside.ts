import { namesIn } from '@/lib/account';

const key = 'putAside';

interface Held {
  storage: Record<string, string>;
  /** The address of the page on screen, if people have typed something there. */
  address?: string;
}

/**
 * Keeps the session storage of the phone app. A phone can close the app while people use another one, and session
 * storage is lost then. So it is copied to local storage when the app goes into the background, and restored at the
 * next start. On the web site, the browser keeps the session storage of a tab by itself.
 */
if (import.meta.env.MODE === 'phone') {
  const held: Held | null = JSON.parse(localStorage.getItem(key) ?? 'null');
  localStorage.removeItem(key);
  if (held && !sessionStorage.length) {
    for (const [name, text] of Object.entries(held.storage)) sessionStorage.setItem(name, text);
    if (!location.hash && held.address) history.replaceState(null, '', held.address);
  }
  // The listener is on the window, so that it runs after the one on the document, which stores the typed text first.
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
