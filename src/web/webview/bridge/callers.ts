import { ENV, isSameOrigin } from '@zq/core';
import { isBankSite, isSiteOfBuild } from '@/links/foreignPages';
import type { MethodName } from './methodNames';

/** Android names the origin of the page that calls, an iPhone and a browser its address. */
export const originOf = (caller: string): string => (URL.canParse(caller) ? new URL(caller).origin : 'null');

const INLINE_PAGE = /^(?:about:(?:blank|srcdoc)|null)$/;

/**
 * Whether a page may have its customer sign. The bank has many hosts, and some let strangers' scripts in: only the sites
 * on which something is signed may, and a page that the application wrote itself. Others may hold such a page, too.
 */
export const mayHaveSigned = (caller: string, isWrittenHere: boolean): boolean =>
  INLINE_PAGE.test(caller)
    ? isWrittenHere
    : isSiteOfBuild(caller) ||
      [ENV.eerpriUrl, ...ENV.signingHosts.map((host) => `https://${host}`)].some((site) =>
        isSameOrigin(caller, site),
      );

/** They ask for the secret code or for an approval, under a text of the page. */
const signatures: readonly MethodName[] = ['signature', 'signatureCv', 'signatureOOBV'];

/** The bank's other pages are answered too, but for signatures. Nobody else is. */
export const mayCall = (method: MethodName, caller: string, isWrittenHere: boolean): boolean =>
  mayHaveSigned(caller, isWrittenHere) || (isBankSite(caller) && !signatures.includes(method));
