import { t } from '@/lib/phrases';
import { ErrorManager } from '@/util/ErrorManager';
import { keepTypedText } from '@/util/typedText';

/**
 * Loads code that people are waiting for: `await onDemand(() => import('./TipsModal'))`. If it can't be loaded, an error
 * with a retry button is shown.
 */
export async function onDemand<Code>(load: () => Promise<Code>): Promise<Code> {
  try {
    return await loadCode(load);
  } catch (failure) {
    ErrorManager.offerRetry(t('page.partFailure'), startAgain);
    throw failure;
  }
}

/**
 * Loads code without showing an error: the caller has to do that. A failed load is repeated once. If it fails again
 * because a new version of the app has replaced the files, the app reloads the current page.
 */
export async function loadCode<Code>(load: () => Promise<Code>): Promise<Code> {
  try {
    return await load().catch(load);
  } catch (failure) {
    const published = await newVersion();
    // If the app has already reloaded for this version, or runs the newest one, another reload wouldn't help.
    if (!published || published === sessionStorage.getItem('newVersion')) throw failure;
    sessionStorage.setItem('newVersion', published);
    startAgain();
    return new Promise(() => {});
  }
}

/** Reloads the page of the current address. */
export function startAgain(): void {
  keepTypedText();
  location.reload();
}

/** Returns the addresses of the scripts in `index.html`, or "" in the phone app, which contains all its code. */
const scriptsOf = (page: Document): string =>
  [...page.querySelectorAll('script[type="module"][src]')].map((script) => script.getAttribute('src')).join();

/** Returns the scripts in the newest `index.html` on the server, or undefined if the app already runs them. */
async function newVersion(): Promise<string | undefined> {
  const running = scriptsOf(document);
  if (!running) return;
  try {
    const answer = await fetch('/', { cache: 'no-cache', signal: AbortSignal.timeout(5000) });
    const published = scriptsOf(new DOMParser().parseFromString(await answer.text(), 'text/html'));
    return published === running ? undefined : published;
  } catch {
    return undefined;
  }
}
