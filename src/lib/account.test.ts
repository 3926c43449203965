import { beforeEach, expect, test, vi } from 'vitest';

/** Opens another document in the same tab: it loads the module again, but has the same storage. */
async function openDocument() {
  vi.resetModules();
  const account = await import('./account');
  const restart = vi.fn();
  account.followOtherTabs(restart);
  return { ...account, restart };
}

beforeEach(() => {
  for (const storage of [localStorage, sessionStorage]) storage.clear();
});

test.each([
  ['stays when the same person is still signed in', [], undefined],
  ['is hidden and loaded again after a log-out', ['endAccount'], false],
  ['is loaded again, and people can continue, when the sign-in has expired', ['noteEnd', 'endAccount'], true],
] as const)("a document from the browser's cache for going back %s", async (_title, changes, goesOn) => {
  const kept = await openDocument();
  kept.beginAccount();
  const forget = vi.fn();
  kept.onAccountChange(forget);
  const next = await openDocument();
  for (const change of changes) next[change]();
  window.dispatchEvent(new PageTransitionEvent('pageshow', { persisted: true }));
  const isOver = goesOn !== undefined;
  expect(kept.restart.mock.calls).toEqual(isOver ? [[expect.any(Function), goesOn]] : []);
  expect(document.documentElement.hidden).toBe(isOver);
  // The document also has to forget what it has in memory, or it would store it again when it is left.
  kept.restart.mock.calls[0]?.[0]();
  expect(forget).toHaveBeenCalledTimes(Number(isOver));
});
