export type LinkTarget =
  | { type: 'phoneNumber'; data: string }
  | { type: 'urlWebView'; data: string | undefined };

const DIALLED = 'tel://';

/** Returns what a press opens: the dialler for "tel://", or a page for anything else. */
export const testIfUrlIsPhoneOrWebView = (url?: string | null): LinkTarget =>
  url?.startsWith(DIALLED)
    ? { type: 'phoneNumber', data: url.slice(DIALLED.length) }
    : { type: 'urlWebView', data: url ?? undefined };
