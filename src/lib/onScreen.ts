/**
 * Runs an action as soon as people see the page that contains the element: now, or when they come back to it. For
 * elements outside of the pages, such as the header, it runs at once. In a view, use `when` for requests.
 */
export function whenOnScreen(element: Element, action: () => void): void {
  const page = element.closest('[data-role="page"]');
  if (!page || page === globalThis.activePage?.[0]) action();
  else page.addEventListener('shown', action, { once: true });
}
