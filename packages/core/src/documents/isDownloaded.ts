import { getMimeFromHeaders } from './headers';

type Answer = { status: number; headers: Record<string, string> };

/** A page that says what went wrong, or that the session has ended, also comes with status 200. */
export const isDownloaded = ({ status, headers }: Answer, fileName: string): boolean =>
  status >= 200 &&
  status < 300 &&
  !(/\.pdf$/i.test(fileName) && /json|html/i.test(getMimeFromHeaders(headers) ?? ''));
