export type LinkTarget =
  | { type: 'phoneNumber'; data: string }
  | { type: 'urlWebView'; data: string | undefined };

const DIALLED = 'tel://';

/** What a press on a way to reach the bank opens: the dialler for exactly this scheme, a page for anything else. */
export const testIfUrlIsPhoneOrWebView = (url?: string | null): LinkTarget =>
  url?.startsWith(DIALLED)
    ? { type: 'phoneNumber', data: url.slice(DIALLED.length) }
    : { type: 'urlWebView', data: url ?? undefined };
