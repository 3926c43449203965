import { ResponseCache } from '@/lib/responseCache';

/**
 * The names of the storages that the browser blocks. The app still works without them, because `withMemory` keeps the
 * data in memory.
 */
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
 * Returns a storage that accepts every text. When the browser's storage is full, the cached responses are removed from
 * it. A text that still doesn't fit is kept in memory until the document is closed. Its older version is removed from
 * the browser's storage, so that it doesn't come back at the next start.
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
  // When another tab writes or removes a value, the older one in memory is no longer valid.
  window.addEventListener('storage', ({ storageArea, key }) => {
    if (storageArea !== stored) return;
    if (key === null) refused.clear();
    else refused.delete(key);
  });
  // Code that reads the storage like an object, such as `{ ...localStorage }`, doesn't get the data in memory.
  return new Proxy(stored ?? storage, {
    get: (target, name) => Reflect.get(name in storage ? storage : target, name),
  });
}
