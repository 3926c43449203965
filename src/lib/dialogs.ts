/** Hides the open dialog of the dialog container; false when none is open. */
export function hideDialog(): boolean {
  const dialog = document.querySelector('#modalmanager .modal.show');
  if (!dialog) return false;
  // Whoever opened it has loaded this already.
  import('bootstrap/js/dist/modal').then(({ default: Modal }) => Modal.getInstance(dialog)?.hide());
  return true;
}
