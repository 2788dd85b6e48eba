import { Fetcher } from '../transport/Fetcher';

/** Returns the headers by which the bank recognises the application when it downloads a document. */
export const documentHeaders = (): Record<string, string> => ({
  'User-Agent': Fetcher.userAgent,
  'Accept-Language': Fetcher.acceptLanguage,
});
