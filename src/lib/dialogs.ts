interface Dialog {
  hide(): unknown;
}

/** The dialog on screen: there is one at most. */
let shown: Dialog | undefined;

/** A dialog comes on screen; the one before it leaves. */
export function enterDialog(dialog: Dialog): void {
  if (shown !== dialog) shown?.hide();
  shown = dialog;
}

export function leaveDialog(dialog: Dialog): void {
  if (shown === dialog) shown = undefined;
}

/** For what lies over the page, opens and closes, and isn't a dialog otherwise. */
export function noteDialog(dialog: Dialog, isOpen: boolean): void {
  (isOpen ? enterDialog : leaveDialog)(dialog);
}

export const isDialogOpen = (): boolean => !!shown;

/** Hides the dialog on screen; false when there is none. */
export function hideDialog(): boolean {
  const dialog = shown;
  dialog?.hide();
  return !!dialog;
}
