/** Names a place of the application by a short code, for links, pushes, banners and the bank's pages. */
export type RedirectPayload = {
  /** A code that was registered, "EXTERNAL_URL", or "DEFAULT" for what could not be read. */
  DEB_idview: string;
  /** The page that the place shows; also the address that analytics is told. */
  DEB_url?: string;
  DEB_typeRequest?: 'GET' | 'POST';
  /** What the place is given: as a rule a record. */
  DEB_viewParams?: unknown;
  DEB_withHeader?: boolean;
  DEB_back?: 'accueil' | 'appelant';
  DEB_withNavigationControls?: boolean;
  /** The campaign that brought the customer: its code, which the screen is given too, or all that is known of it. */
  xtor?: string | object;
  /** Only true counts: it asks for a signed-in customer, whatever the code says. */
  shouldAuthenticate?: boolean;
};

export const DEFAULT_PAYLOAD: RedirectPayload = { DEB_idview: 'DEFAULT' };

export const EXTERNAL_URL = 'EXTERNAL_URL';

export const isValidRedirectPayload = (value: unknown): value is RedirectPayload =>
  typeof value === 'object' && value !== null && 'DEB_idview' in value;

export const hasCampaignCode = (payload: RedirectPayload): payload is RedirectPayload & { xtor: string } =>
  typeof payload.xtor === 'string' && payload.xtor !== '';
