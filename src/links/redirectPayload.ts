/**
 * Names a place in the application by a short code. Links, pushes, banners and the bank's pages contain such
 * payloads.
 */
export type RedirectPayload = {
  /** A registered code, "EXTERNAL_URL", or "DEFAULT" if the payload couldn't be read. */
  DEB_idview: string;
  /** Address of the page that the place shows. It is also reported to the analytics. */
  DEB_url?: string;
  DEB_typeRequest?: 'GET' | 'POST';
  /** Data for the place, usually a record. */
  DEB_viewParams?: unknown;
  DEB_withHeader?: boolean;
  DEB_back?: 'accueil' | 'appelant';
  DEB_withNavigationControls?: boolean;
  /**
   * Campaign that brought the customer. This is either its code, which the screen gets too, or a record with
   * all its data.
   */
  xtor?: string | object;
  /** If true, the customer must be signed in, whatever the code says. All other values are ignored. */
  shouldAuthenticate?: boolean;
};

export const DEFAULT_PAYLOAD: RedirectPayload = { DEB_idview: 'DEFAULT' };

export const EXTERNAL_URL = 'EXTERNAL_URL';

export const isValidRedirectPayload = (value: unknown): value is RedirectPayload =>
  typeof value === 'object' && value !== null && 'DEB_idview' in value;

export const hasCampaignCode = (payload: RedirectPayload): payload is RedirectPayload & { xtor: string } =>
  typeof payload.xtor === 'string' && payload.xtor !== '';
