import { ENV } from '@zq/core';
import type { BanqueExterne } from './records';

type Connection = Pick<BanqueExterne, 'codeBanque' | 'retrieverId'>;

const page = () => `${ENV.zqSiteBaseUrl}/icd/cbo/index-authsec.html`;

// These values aren't URL-encoded, because the bank's pages don't decode them.

export const buildAddExternallAccountUrlWebscrapping = ({ codeBanque, retrieverId }: Connection): string =>
  `${page()}#cbo/ajouterBanque?cl200_codeBanque=${codeBanque}&cl200_retrieverId=${retrieverId}`;

/** The same page as for a new account. It finds out by itself whether the customer must sign in again. */
export const buildReAuthenticateUrlWebscraping = buildAddExternallAccountUrlWebscrapping;

export const buildReAuthenticateUrlDSP2Webview = ({
  libelleBanque,
  codeBanque,
  retrieverId,
}: BanqueExterne): string =>
  `${page()}#cbo/reauthDsp2App?cl200_libelleBanque=${libelleBanque}&cl200_codeBanque=${codeBanque}&cl200_retrieverId=${retrieverId}`;

/** Returns the address to which the other bank sends the customer back. */
export const buildDsp2StartUrl = ({ codeBanque, retrieverId }: Connection): string =>
  `${page()}?cl200_codeBanque=${codeBanque}*cl200_retrieverId=${retrieverId}`;
