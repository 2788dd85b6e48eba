const domains: string[] = (process.env.EXPO_PUBLIC_BANK_DOMAINS ?? '').split(',').filter(Boolean);

const alternatives = (names: readonly string[]) => `(?:${names.join('|').replaceAll('.', '\\.')})`;

const SITES = alternatives(['particuliers', 'professionnels', 'entreprises']);
const DOMAINS = alternatives(domains);
/** Part of the names of the test hosts, before the domain. */
const TEST = 'hml';

const matcher = (host: string) => {
  const pattern = new RegExp(`^${host}$`, 'i');
  return (name: string) => domains.length > 0 && pattern.test(name);
};

/** True for hosts whose links a phone opens in the bank's applications. */
export const isAppLinkHost = matcher(`applink\\.${SITES}\\.(?:${TEST}\\.)?${DOMAINS}`);

/** True for hosts of the sites for private, professional and corporate customers. */
export const isCustomerSiteHost = matcher(`(?:applink\\.)?${SITES}\\.(?:${TEST}\\.)?${DOMAINS}`);

export const isBankHost = matcher(`[^/]+\\.${DOMAINS}`);

/** Matches the page that a tracking link opens first. It leads on to the place or the web address. */
export const universalLinkRegex = new RegExp(
  `^https?://applink\\.${SITES}\\.${DOMAINS}/icd/smu/redirect-public\\.html(?:[?#]|$)`,
  'i',
);

/** Beginnings of the links for private customers: first test, then production. */
export const appLinkOrigins = domains
  .slice(0, 1)
  .flatMap((domain) => [
    `https://applink.particuliers.${TEST}.${domain}`,
    `https://applink.particuliers.${domain}`,
  ]);
