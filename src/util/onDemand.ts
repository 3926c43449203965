import { t } from '@/lib/phrases';
import { ErrorManager } from '@/util/ErrorManager';
import { keepTypedText } from '@/util/typedText';

/** Code that people wait for: `await onDemand(() => import('./TipsModal'))`. They hear when it doesn't come. */
export async function onDemand<Code>(load: () => Promise<Code>): Promise<Code> {
  try {
    return await loadCode(load);
  } catch (failure) {
    ErrorManager.offerRetry(t('page.partFailure'), startAgain);
    throw failure;
  }
}

/**
 * The same for those who say themselves what is missing. Code that doesn't come is asked for once more. After that a new
 * version may have been published, and the files of the running one be gone: then the app starts anew where people are.
 */
export async function loadCode<Code>(load: () => Promise<Code>): Promise<Code> {
  try {
    return await load().catch(load);
  } catch (failure) {
    const published = await newVersion();
    // Where the old version still comes, starting anew won't help.
    if (!published || published === sessionStorage.getItem('newVersion')) throw failure;
    sessionStorage.setItem('newVersion', published);
    startAgain();
    return new Promise(() => {});
  }
}

function startAgain(): void {
  keepTypedText();
  location.reload();
}

/** What a host page runs; nothing in the phone app, which has all code in itself. */
const scriptsOf = (page: Document): string =>
  [...page.querySelectorAll('script[type="module"][src]')].map((script) => script.getAttribute('src')).join();

/** The scripts that the host page names by now, unless they are the running ones. */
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
