import { isPageForLinks } from './foreignPages';
import { isWhitelisted } from './readPayload';
import { DEFAULT_PAYLOAD, EXTERNAL_URL, type RedirectPayload } from './redirectPayload';

/** Codes whose place shows the address that the payload names, and whether it is guarded against foreign pages. */
const pageCodes = new Map([
  ['999', false],
  ['A2A', true],
]);

/** What names a card. Of the rest of its record nothing may be shown that a link has written. */
export const CARD_IDENTIFIERS = [
  'aliasCarte',
  'caracURL',
  'idPMTechnique',
  'idPrestationTechnique',
  'numeroCarteTechnique',
  'numeroCompteTechnique',
];

/** What a link may give the places of the other codes: identifiers, and no text that they would show. */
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
 * What is left of a payload that came by a link. Anybody can write one, and the bank's pages have the customer's
 * session: from a link they are only read, and no others open inside the application. Addresses that the bank lists
 * open in the phone's browser.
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

/** More than servers read of an address. */
const LONGEST_ADDRESS = 10_000;

/** Nothing of the bank's lies deeper, and a browser runs out of room where thousands of records lie in each other. */
const DEEPEST_FIELD = 10;

/**
 * An address repeats the names of all records around a field: a link of some thousand signs could stand for one of many
 * millions, which would keep the program busy for seconds.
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

/** Those of a record's fields that are named and hold a text, or a number in place of one. */
export const pickTexts = (record: unknown, names: readonly string[]): Record<string, unknown> =>
  Object.fromEntries(
    Object.entries({ ...(record as object | null) }).filter(
      ([name, value]) => names.includes(name) && ['string', 'number'].includes(typeof value),
    ),
  );
