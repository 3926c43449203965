interface Dialog {
  hide(): unknown;
}

/** The dialog on screen: there is one at most. */
let shown: Dialog | undefined;

/** Call it when a dialog opens. Closes the previous dialog. */
export function enterDialog(dialog: Dialog): void {
  if (shown !== dialog) shown?.hide();
  shown = dialog;
}

/** Call it when a dialog has closed. */
export function leaveDialog(dialog: Dialog): void {
  if (shown === dialog) shown = undefined;
}

/**
 * Call it when a panel that covers the page, such as a list of filters, opens or closes. The panel then counts as a
 * dialog: the Back button closes it first.
 */
export function noteDialog(dialog: Dialog, isOpen: boolean): void {
  (isOpen ? enterDialog : leaveDialog)(dialog);
}

export const isDialogOpen = (): boolean => !!shown;

/** Closes the dialog on screen. Returns false if there is none. */
export function hideDialog(): boolean {
  const dialog = shown;
  dialog?.hide();
  return !!dialog;
}
