import { beforeEach, expect, test, vi } from 'vitest';

/** Starts a document in this tab: it has a module instance of its own, and shares the tab's storage. */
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
  ['stays when its owner is still signed in', [], undefined],
  ['starts again, with nothing to see, after a log-out', ['endAccount'], false],
  ['lets its owner go on when the service ended the sign-in', ['noteEnd', 'endAccount'], true],
] as const)('a document that the browser kept to go back to %s', async (_title, changes, goesOn) => {
  const kept = await openDocument();
  kept.beginAccount();
  const next = await openDocument();
  for (const change of changes) next[change]();
  window.dispatchEvent(new PageTransitionEvent('pageshow', { persisted: true }));
  const isOver = goesOn !== undefined;
  expect(kept.restart.mock.calls).toEqual(isOver ? [[expect.any(Function), goesOn]] : []);
  expect(document.documentElement.hidden).toBe(isOver);
});
