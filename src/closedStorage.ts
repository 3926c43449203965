import { ResponseCache } from '@/lib/responseCache';

/** The storages that the browser keeps closed. The app runs on all the same, as both take whatever they are given. */
export const closedStorages = (['localStorage', 'sessionStorage'] as const).filter((name) => {
  const stored = open(name);
  Object.defineProperty(window, name, { configurable: true, value: withMemory(stored) });
  return !stored;
});

function open(name: 'localStorage' | 'sessionStorage'): Storage | undefined {
  try {
    window[name].getItem('');
    return window[name];
  } catch {
    return undefined;
  }
}

/**
 * A storage that refuses nothing: the cached answers make room, and what still has none is kept in memory, which ends with
 * the page. The older text goes then, so that it doesn't come back.
 */
export function withMemory(stored?: Storage): Storage {
  const refused = new Map<string, string>();
  const names = () => [...Object.keys(stored ?? {}), ...refused.keys()];
  const takes = (name: string, text: string) => {
    try {
      stored?.setItem(name, text);
      return !!stored;
    } catch {
      return false;
    }
  };
  const storage: Storage = {
    get length() {
      return names().length;
    },
    key: (index) => names()[index] ?? null,
    getItem: (name) => refused.get(name) ?? stored?.getItem(name) ?? null,
    setItem(name, text) {
      refused.delete(name);
      if (takes(name, text)) return;
      stored?.removeItem(ResponseCache.storageKey);
      if (takes(name, text)) return;
      stored?.removeItem(name);
      refused.set(name, String(text));
    },
    removeItem(name) {
      refused.delete(name);
      stored?.removeItem(name);
    },
    clear() {
      refused.clear();
      stored?.clear();
    },
  };
  // What another tab has written since, or emptied, is newer.
  window.addEventListener('storage', ({ storageArea, key }) => {
    if (storageArea !== stored) return;
    if (key === null) refused.clear();
    else refused.delete(key);
  });
  // Whatever looks at a storage as at a record sees what is stored.
  return new Proxy(stored ?? storage, {
    get: (target, name) => Reflect.get(name in storage ? storage : target, name),
  });
}
