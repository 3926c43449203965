/** The key for cookies in local storage. They are stored there in the phone app, whose web view has no cookies. */
const storageKey = 'cookies';

export const CookieManager = {
  /** Adds a cookie with a lifetime in seconds. An existing cookie isn't changed. */
  addCookie(name: string, value: string, lifetime: number, path = '/'): void {
    if (this.hasCookie(name)) return;
    const expiresAt = Date.now() + lifetime * 1000;
    // biome-ignore lint/suspicious/noDocumentCookie: the cookie store is missing in some phones' web views
    document.cookie = `${name}=${value};expires=${new Date(expiresAt).toUTCString()};path=${path}`;
    if (!this.hasCookie(name))
      localStorage.setItem(storageKey, JSON.stringify({ ...stored(), [name]: [value, expiresAt] }));
  },

  getCookie(name: string): { name: string; value: string } | undefined {
    for (const cookie of document.cookie.split(';')) {
      const [key, value] = cookie.split('=');
      if (value !== undefined && key!.trim() === name) return { name, value: value.trim() };
    }
    const [value, expiresAt] = stored()[name] ?? [];
    if (value !== undefined && expiresAt! > Date.now()) return { name, value };
  },

  hasCookie(name: string): boolean {
    return !!this.getCookie(name);
  },
};

const stored = (): Record<string, [value: string, expiresAt: number]> =>
  JSON.parse(localStorage.getItem(storageKey) ?? '{}');
