const secrets =
  /([?&#](?:hash|autoLogin|access_token|refresh_token|client_secret|password|token)=)[^&#\s"']*/gi;

/** An address, or a text that holds addresses, as logs and analytics may see it: secret values are left out. */
export function withoutSecrets(address: string): string {
  return address.replace(secrets, '$1[Filtered]');
}

/** A report for a log or analytics, as JSON: no text in it gives away a secret of an address. */
export const reportAsJson = (report: object): string =>
  JSON.stringify(report, (_name, value) => (typeof value === 'string' ? withoutSecrets(value) : value));

/** The text behind a percent-encoded one; a text with a broken escape stays as it was written. */
export function decoded(text: string): string {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}
