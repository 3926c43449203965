import { config } from '@/config';
import { endAccount } from '@/lib/account';
import { ResponseCache } from '@/lib/responseCache';
import { UserManager } from '@/util/UserManager';

/** Removes cached responses that a change has made outdated, and clears the account's data at sign-in and sign-out. */
export const CacheManager = {
  /** Removes the cached response of exactly this address. */
  clearItem(key: string): void {
    ResponseCache.remove(key);
  },

  /** Removes the cached responses whose address matches the pattern, usually "^" and the start of an address. */
  clearByRegExp(pattern: string): true {
    const stale = new RegExp(pattern);
    ResponseCache.remove(...ResponseCache.keys().filter((key) => stale.test(key)));
    return true;
  },

  /** Empties the response cache at the first start of a newer version of the app, which may expect other responses. */
  clearCache(): void {
    const current = config.constants.CLIENT_VERSION;
    const last = localStorage.getItem('client_version');
    if (last && !isOlder(last, current)) return;
    ResponseCache.clear();
    localStorage.setItem('client_version', current);
  },

  /** Loads the signed-in account's record again. */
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
