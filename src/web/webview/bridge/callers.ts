import { ENV, isSameOrigin } from '@zq/core';
import { isBankSite, isSiteOfBuild } from '@/links/foreignPages';
import type { MethodName } from './methodNames';

/**
 * Returns the origin of the page that calls. Android reports this origin, while an iPhone and a browser
 * report the whole address.
 */
export const originOf = (caller: string): string => (URL.canParse(caller) ? new URL(caller).origin : 'null');

const INLINE_PAGE = /^(?:about:(?:blank|srcdoc)|null)$/;

/**
 * True if a page may ask the customer to sign. The bank has many hosts, and some run scripts of strangers. So
 * this is only allowed for the sites on which something is signed, and for a text that the application itself
 * shows. Other sites can embed a page without an address too, so such a page only counts if `isWrittenHere`
 * is true.
 */
export const mayHaveSigned = (caller: string, isWrittenHere: boolean): boolean =>
  INLINE_PAGE.test(caller)
    ? isWrittenHere
    : isSiteOfBuild(caller) ||
      [ENV.eerpriUrl, ...ENV.signingHosts.map((host) => `https://${host}`)].some((site) =>
        isSameOrigin(caller, site),
      );

/** Methods that ask for the secret code or an approval, under a text from the page. */
const signatures: readonly MethodName[] = ['signature', 'signatureCv', 'signatureOOBV'];

/**
 * True if the page asks for something that only the customer can do. Such a call lets a sign-in open again after
 * they have given one up, because the application doesn't see presses on a page.
 */
export const isAct = (method: MethodName): boolean =>
  method === 'authentification' || signatures.includes(method);

/**
 * True if a page may call the method. The bank's other pages can call all methods except the signatures.
 * Foreign pages can't call any.
 */
export const mayCall = (method: MethodName, caller: string, isWrittenHere: boolean): boolean =>
  mayHaveSigned(caller, isWrittenHere) || (isBankSite(caller) && !signatures.includes(method));
