import { isPageForLinks } from './foreignPages';
import { isWhitelisted } from './readPayload';
import { DEFAULT_PAYLOAD, EXTERNAL_URL, type RedirectPayload } from './redirectPayload';

/**
 * Codes whose place shows the address of the payload. True if its screen checks each page before it loads.
 */
const pageCodes = new Map([
  ['999', false],
  ['A2A', true],
]);

/** Fields that identify a card. A link must not write the others, because they would appear on screen. */
export const CARD_IDENTIFIERS = [
  'aliasCarte',
  'caracURL',
  'idPMTechnique',
  'idPrestationTechnique',
  'numeroCarteTechnique',
  'numeroCompteTechnique',
];

/**
 * Fields that a link may pass to the places of codes outside `pageCodes`. They are identifiers, not texts for
 * the screen. All other fields are dropped.
 */
const identifiers = new Map<string, readonly string[]>([
  ['APPLE_PASS_INAPP_VERIF', ['passSerialNumber']],
  ['CCA', CARD_IDENTIFIERS],
  ['DEP', ['idPrestaTech']],
  ['DOP', ['idOpe', 'idPrestaTech']],
  ['OAV', ['idPrestaTech']],
  ['OOBVO', ['transactionId']],
  ['OPP', ['idPrestationTechnique', 'aliasCarte', 'idPMTechnique']],
  ['SRW', ['url']],
]);

/**
 * Returns what a link may do with this payload. Anybody can write a link, and the bank's pages have the
 * customer's session, so a link only reads them. No other pages open inside the application. Addresses that
 * the bank lists open in the phone's browser.
 */
export const harmlessPayload = (payload: RedirectPayload): RedirectPayload => {
  if (!fitsAddress(payload)) {
    return DEFAULT_PAYLOAD;
  }
  const { DEB_idview, DEB_url, DEB_viewParams } = payload;
  const isPageCode = pageCodes.has(DEB_idview);
  if (isPageCode && isPageForLinks(DEB_url, pageCodes.get(DEB_idview), DEB_viewParams)) {
    return { ...payload, DEB_typeRequest: 'GET' };
  }
  if (isPageCode || DEB_idview === EXTERNAL_URL) {
    return typeof DEB_url === 'string' && isWhitelisted(DEB_url)
      ? { ...payload, DEB_idview: EXTERNAL_URL }
      : DEFAULT_PAYLOAD;
  }
  return DEB_viewParams === undefined
    ? payload
    : { ...payload, DEB_viewParams: pickTexts(DEB_viewParams, identifiers.get(DEB_idview) ?? []) };
};

/** More characters than servers accept in an address. */
const LONGEST_ADDRESS = 10_000;

/**
 * Levels of records inside each other. The bank's payloads never have as many. With thousands of levels, a
 * browser fails with a stack overflow.
 */
const DEEPEST_FIELD = 10;

/**
 * True if the payload is short enough for an address. An address writes the names of all outer records again
 * for each field. A link with some thousand characters could turn into an address with many millions, and
 * keep the program busy for seconds.
 */
const fitsAddress = (payload: RedirectPayload): boolean => lengthInAddress(payload) <= LONGEST_ADDRESS;

const lengthInAddress = (value: unknown, lengthOfNames = 0, depth = 0): number => {
  if (typeof value !== 'object' || value === null) {
    return lengthOfNames + String(value).length;
  }
  return depth > DEEPEST_FIELD
    ? Infinity
    : Object.entries(value).reduce(
        (length, [name, inner]) => length + lengthInAddress(inner, lengthOfNames + name.length, depth + 1),
        0,
      );
};

/** Returns the fields with these names that hold a text or a number. */
export const pickTexts = (record: unknown, names: readonly string[]): Record<string, unknown> =>
  Object.fromEntries(
    Object.entries({ ...(record as object | null) }).filter(
      ([name, value]) => names.includes(name) && ['string', 'number'].includes(typeof value),
    ),
  );
