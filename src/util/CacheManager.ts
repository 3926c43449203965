import { config } from '@/config';
import { endAccount } from '@/lib/account';
import { ResponseCache } from '@/lib/responseCache';
import { UserManager } from '@/util/UserManager';

/** Drops cached answers that a change made stale, and empties the local state at sign-in and sign-out. */
export const CacheManager = {
  /** Removes the cached answer of exactly this address. */
  clearItem(key: string): void {
    ResponseCache.remove(key);
  },

  /** Removes every cached answer whose address matches: "^" and an address prefix. */
  clearByRegExp(pattern: string): true {
    const stale = new RegExp(pattern);
    ResponseCache.remove(...ResponseCache.keys().filter((key) => stale.test(key)));
    return true;
  },

  /** A newer version of the app doesn't read the answers that an older one kept. */
  clearCache(): void {
    const current = config.constants.CLIENT_VERSION;
    const last = localStorage.getItem('client_version');
    if (last && !isOlder(last, current)) return;
    ResponseCache.clear();
    localStorage.setItem('client_version', current);
  },

  /** Reads the signed-in account's record again. */
  updateCache(): void {
    UserManager.reloadUser();
  },

  clearSessionRelatedData(): void {
    endAccount();
    ResponseCache.clear();
  },
};

function isOlder(version: string, other: string): boolean {
  const parts = version.split('.').map(Number);
  const others = other.split('.').map(Number);
  const at = others.findIndex((part, index) => part !== (parts[index] ?? 0));
  return at >= 0 && (parts[at] ?? 0) < others[at]!;
}
