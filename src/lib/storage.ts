import { ResponseCache } from '@/lib/responseCache';

/** Keeps a text in local storage. On a full device the cached answers make room; without room no old text stays. */
export function keep(key: string, text: string): void {
  try {
    localStorage.setItem(key, text);
  } catch {
    ResponseCache.clear();
    localStorage.removeItem(key);
    try {
      localStorage.setItem(key, text);
    } catch {
      // The app goes on with what it has in memory.
    }
  }
}
