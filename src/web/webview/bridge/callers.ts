import { isBankSite } from '@/links/foreignPages';

/** Android names the origin of the page that calls, an iPhone and a browser its address. */
export const originOf = (caller: string): string => (URL.canParse(caller) ? new URL(caller).origin : 'null');

const INLINE_PAGE = /^(?:about:(?:blank|srcdoc)|null)$/;

/** Only the bank's pages are answered, and a page that the application wrote itself: others may hold such a one. */
export const mayCall = (caller: string, isWrittenHere: boolean): boolean =>
  INLINE_PAGE.test(caller) ? isWrittenHere : isBankSite(caller);
