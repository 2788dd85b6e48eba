import { Fetcher } from '../transport/Fetcher';

/** By these the bank knows the application when it asks for a document. */
export const documentHeaders = (): Record<string, string> => ({
  'User-Agent': Fetcher.userAgent,
  'Accept-Language': Fetcher.acceptLanguage,
});
