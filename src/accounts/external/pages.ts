import { ENV } from '@zq/core';
import type { BanqueExterne } from './records';

type Connection = Pick<BanqueExterne, 'codeBanque' | 'retrieverId'>;

const page = () => `${ENV.zqSiteBaseUrl}/icd/cbo/index-authsec.html`;

// The bank's pages read these values as they stand: encoded ones would reach them encoded.

export const buildAddExternallAccountUrlWebscrapping = ({ codeBanque, retrieverId }: Connection): string =>
  `${page()}#cbo/ajouterBanque?cl200_codeBanque=${codeBanque}&cl200_retrieverId=${retrieverId}`;

/** The page sees by itself whether the customer has to sign in again. */
export const buildReAuthenticateUrlWebscraping = buildAddExternallAccountUrlWebscrapping;

export const buildReAuthenticateUrlDSP2Webview = ({
  libelleBanque,
  codeBanque,
  retrieverId,
}: BanqueExterne): string =>
  `${page()}#cbo/reauthDsp2App?cl200_libelleBanque=${libelleBanque}&cl200_codeBanque=${codeBanque}&cl200_retrieverId=${retrieverId}`;

/** Where the customer comes back from the other bank. */
export const buildDsp2StartUrl = ({ codeBanque, retrieverId }: Connection): string =>
  `${page()}?cl200_codeBanque=${codeBanque}*cl200_retrieverId=${retrieverId}`;
