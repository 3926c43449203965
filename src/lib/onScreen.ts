/**
 * Runs an action while people see the page that this element stands in: now, or when they come to it (again). What stands
 * around the pages is always seen.
 */
export function whenOnScreen(element: Element, action: () => void): void {
  const page = element.closest('[data-role="page"]');
  if (!page || page === globalThis.activePage?.[0]) action();
  else page.addEventListener('shown', action, { once: true });
}
