export type Field = HTMLInputElement | HTMLSelectElement | HTMLTextAreaElement;

export const isChoice = (field: Field): field is HTMLInputElement =>
  ['checkbox', 'radio'].includes(field.type);

/** Returns whether people have changed a field since it was shown. */
export function isTouched(field: Field): boolean {
  if (isChoice(field)) return field.checked !== field.defaultChecked;
  if ('options' in field) {
    const options = [...field.options];
    return field.value !== (options.find((option) => option.defaultSelected) ?? options[0])?.value;
  }
  if (field.type !== 'hidden') return field.value !== field.defaultValue;
  // A hidden field always equals its default value, so this checks the visible field beside it instead.
  const beside = field.parentElement?.querySelector<HTMLInputElement>('input:not([type="hidden"])');
  return !!beside && isTouched(beside);
}
