export type Field = HTMLInputElement | HTMLSelectElement | HTMLTextAreaElement;

export const isChoice = (field: Field): field is HTMLInputElement =>
  ['checkbox', 'radio'].includes(field.type);

/** Whether people have changed what a field began with. */
export function isTouched(field: Field): boolean {
  if (isChoice(field)) return field.checked !== field.defaultChecked;
  if ('options' in field) {
    const options = [...field.options];
    return field.value !== (options.find((option) => option.defaultSelected) ?? options[0])?.value;
  }
  if (field.type !== 'hidden') return field.value !== field.defaultValue;
  // What code writes into a hidden field is its default, too: it belongs to the field beside it.
  const beside = field.parentElement?.querySelector<HTMLInputElement>('input:not([type="hidden"])');
  return !!beside && isTouched(beside);
}
