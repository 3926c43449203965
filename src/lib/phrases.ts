const texts: Record<string, string> = {};

/**
 * The texts of the user interface that have been loaded: `phrases/en-US/` at the start, and the other phrases with the
 * code of their feature.
 */
export const phrases = {
  extend: (more: Record<string, string>): unknown => Object.assign(texts, more),
  has: (key: string): boolean => Object.hasOwn(texts, key),
};

/**
 * Returns the phrase with this key: `t('global.numdays', { smart_count: 3 })`. In the phrase, "%{name}" is replaced
 * with the value of that name. "||||" separates the singular from the plural, and `smart_count` decides between them.
 * If it is the only value, `t('global.numdays', 3)` is enough.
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
