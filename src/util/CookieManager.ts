export const CookieManager = {
  /** Adds a cookie that lives for this many seconds; one that exists stays as it is. */
  addCookie(name: string, value: string, lifetime: number, path = '/'): void {
    if (this.hasCookie(name)) return;
    const expires = new Date(Date.now() + lifetime * 1000).toUTCString();
    // biome-ignore lint/suspicious/noDocumentCookie: the cookie store is missing in some phones' web views
    document.cookie = `${name}=${value};expires=${expires};path=${path}`;
  },

  getCookie(name: string): { name: string; value: string } | undefined {
    for (const cookie of document.cookie.split(';')) {
      const [key, value] = cookie.split('=');
      if (value !== undefined && key!.trim() === name) return { name, value: value.trim() };
    }
  },

  hasCookie(name: string): boolean {
    return !!this.getCookie(name);
  },
};
