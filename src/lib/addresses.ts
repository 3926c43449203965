const secrets =
  /([?&#](?:hash|autoLogin|access_token|refresh_token|client_secret|password|token)=)[^&#\s"']*/gi;

/**
 * Removes passwords, tokens and other secrets from an address, or from all addresses in a text, for logs and
 * analytics.
 */
export function withoutSecrets(address: string): string {
  return address.replace(secrets, '$1[Filtered]');
}

/** Returns a report for the log or for analytics as JSON, without the secrets in its addresses. */
export const reportAsJson = (report: object): string =>
  JSON.stringify(report, (_name, value) => (typeof value === 'string' ? withoutSecrets(value) : value));

/** Decodes a part of an address, such as "a%20b". Returns it unchanged if its encoding is wrong. */
export function decoded(text: string): string {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}
