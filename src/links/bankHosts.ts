const domains: string[] = (process.env.EXPO_PUBLIC_BANK_DOMAINS ?? '').split(',').filter(Boolean);

const alternatives = (names: readonly string[]) => `(?:${names.join('|').replaceAll('.', '\\.')})`;

const SITES = alternatives(['particuliers', 'professionnels', 'entreprises']);
const DOMAINS = alternatives(domains);
/** Stands before the domain in the names of the test hosts. */
const TEST = 'hml';

const matcher = (host: string) => {
  const pattern = new RegExp(`^${host}$`, 'i');
  return (name: string) => domains.length > 0 && pattern.test(name);
};

/** Hosts whose links the phones hand to the bank's applications. */
export const isAppLinkHost = matcher(`applink\\.${SITES}\\.(?:${TEST}\\.)?${DOMAINS}`);

/** Hosts of the sites for private, professional and corporate customers. */
export const isCustomerSiteHost = matcher(`(?:applink\\.)?${SITES}\\.(?:${TEST}\\.)?${DOMAINS}`);

export const isBankHost = matcher(`[^/]+\\.${DOMAINS}`);

/** The page that tracking links name before they lead on. */
export const universalLinkRegex = new RegExp(
  `^https?://applink\\.${SITES}\\.${DOMAINS}/icd/smu/redirect-public\\.html(?:[?#]|$)`,
  'i',
);

/** Where the links of private customers begin: test, then production. */
export const appLinkOrigins = domains
  .slice(0, 1)
  .flatMap((domain) => [
    `https://applink.particuliers.${TEST}.${domain}`,
    `https://applink.particuliers.${domain}`,
  ]);
