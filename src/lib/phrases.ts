const texts: Record<string, string> = {};

/** The phrase table; start-up fills it from the phrase file. */
export const phrases = {
  extend: (more: Record<string, string>): unknown => Object.assign(texts, more),
  has: (key: string): boolean => Object.hasOwn(texts, key),
};

/**
 * The text of a key: `t('global.numdays', { smart_count: 3 })`. "%{name}" stands for a value, "||||" between what is said
 * of one and of many.
 */
export function t(key: string, values: number | object = {}): string {
  const all: Record<string, unknown> = typeof values === 'number' ? { smart_count: values } : { ...values };
  const count = all.smart_count;
  const isKnown = phrases.has(key);
  if (!isKnown) console.error(`There is no phrase "${key}".`);
  let text = isKnown ? texts[key]! : key;
  if (count != null) {
    const [one, many = one] = text.split('||||');
    text = (count === 1 ? one! : many!).trim();
  }
  return text.replace(/%\{(.*?)\}/g, (place, name) => String(all[name] ?? place));
}
