import { getMimeFromHeaders } from './headers';

type Answer = { status: number; headers: Record<string, string> };

/**
 * True if the server sent the document. If JSON or HTML comes instead of a PDF, even with status 200, it is
 * an error page or the end of the session.
 */
export const isDownloaded = ({ status, headers }: Answer, fileName: string): boolean =>
  status >= 200 &&
  status < 300 &&
  !(/\.pdf$/i.test(fileName) && /json|html/i.test(getMimeFromHeaders(headers) ?? ''));
