/** The storages that the browser keeps closed: the app runs on ones in memory, which end with the page. */
export const closedStorages = (['localStorage', 'sessionStorage'] as const).filter((name) => {
  try {
    window[name].getItem('');
    return false;
  } catch {
    Object.defineProperty(window, name, { value: makeStorage() });
    return true;
  }
});

function makeStorage(): Storage {
  const texts = new Map<string, string>();
  return {
    get length() {
      return texts.size;
    },
    key: (index) => [...texts.keys()][index] ?? null,
    getItem: (name) => texts.get(name) ?? null,
    setItem: (name, text) => void texts.set(name, String(text)),
    removeItem: (name) => void texts.delete(name),
    clear: () => texts.clear(),
  };
}
