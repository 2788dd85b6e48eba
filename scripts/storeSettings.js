const { existsSync, readFileSync, readdirSync, statSync } = require('node:fs');
const { join } = require('node:path');
const { parseEnv } = require('node:util');

const FILE = 'store.env';
const PREFIX = 'EXPO_PUBLIC_';

/** Name of a host on the Internet. Neither `localhost`, an IP address nor the domains in `.env` are one. */
const HOST = '[a-z0-9-]+(?:\\.[a-z0-9-]+)*\\.(?!example\\b)[a-z]{2,}';

const like = (pattern, description) => ({
  isRight: (value) => new RegExp(`^(?:${pattern})$`).test(value),
  description,
});

const ADDRESS = like(
  `https://${HOST}(?::\\d+)?`,
  'the address of a site such as https://www.bank.com, without a path or "/" after it',
);
const HOME_PAGE = like(
  `https://${HOST}(?::\\d+)?(?:/[^/?#\\s]+)*`,
  'an address such as https://www.partner.com/bank, without "/" at the end',
);
const NUMBER = like('[1-9]\\d*', 'a number');

/**
 * Returns true for a record of bank names, each with its codes. A code that begins with a digit only counts as
 * a number.
 */
const areGroupCodes = (value) => {
  try {
    const codes = Object.values(JSON.parse(value));
    const isCode = (code) => Number.isInteger(code) || (typeof code === 'string' && /^\D/.test(code));
    return (
      value.startsWith('{') &&
      codes.length > 0 &&
      codes.every((list) => list.length > 0 && list.every(isCode))
    );
  } catch {
    return false;
  }
};

/** Settings without which a build can't go to the stores, each with the form of its value. */
const NEEDED = {
  SITE_URL: ADDRESS,
  OOB_SITE_URL: ADDRESS,
  OOB_CERTIFICATE_END: like('[0-9a-f]{6}', 'six characters from 0 to f'),
  STATICS_URL: ADDRESS,
  WEBSITE_URL: ADDRESS,
  DEMO_SITE_URL: ADDRESS,
  AD_SERVER_URL: ADDRESS,
  BANK_DOMAINS: like(`${HOST}(?:,${HOST})*`, 'domains such as bank.com,bank.fr, without spaces'),
  GROUP_BANK_CODES: { isRight: areGroupCodes, description: 'bank codes such as {"Zorvan":[19999]}' },
  PROSPECTS_URL: ADDRESS,
  PROSPECTS_BRANCH_URL: ADDRESS,
  PROFESSIONALS_URL: ADDRESS,
  COMPANIES_URL: ADDRESS,
  MARKET_STATICS_URL: ADDRESS,
  PRIVATE_BANKING_URL: ADDRESS,
  BRANCH_LOCATOR_URL: ADDRESS,
  SECURITY_ADVICE_URL: ADDRESS,
  COOKIE_CHARTER_URL: ADDRESS,
  CUSTOMER_SERVICE_NUMBER: like('\\+?\\d[\\d ]{2,}\\d', 'a telephone number'),
  CASHBACK_URL: ADDRESS,
  CASHBACK_API_URL: ADDRESS,
  CARD_NETWORK_URL: ADDRESS,
  VELBRIO_URL: HOME_PAGE,
  DEAF_SERVICES_URL: HOME_PAGE,
  DEAF_SERVICES_HASH: like('[0-9a-f]{32}', '32 characters from 0 to f'),
  PAYMENT_APP_ID: like('[\\w-]+(?:\\.[\\w-]+)+', 'an identifier such as com.bank.pay'),
  PAYMENT_APP_STORE_URL: like(`https://${HOST}/\\S+`, 'the address of a page'),
  TAG_SITE_ID: NUMBER,
  TAG_CONTAINER_ID_ANDROID: NUMBER,
  TAG_CONTAINER_ID_IOS: NUMBER,
  ATTRIBUTION_APP_TOKEN: like('[a-z0-9]{12}', '12 letters and digits'),
  ATTRIBUTION_EU_HOST: like(HOST, 'a host such as eu.vendor.com'),
  ATTRIBUTION_SOCIAL_APP_ID: NUMBER,
};

/**
 * Native modules without which a release seems perfect. Customers then have no Vigilo and no sign-in by finger or
 * face, blind customers can't sign in, and the bank gets no crash reports.
 */
const NEEDED_MODULES = ['OobSDK', 'ZQCrashReporter', 'Biometrics', 'AccessibleFocusView'];

/**
 * True if Metro builds a release for phones: for Gradle, for Xcode, or before `expo run` starts them. `NODE_ENV`
 * doesn't tell this, because the shell can set it.
 */
const isRelease = (args) =>
  / --(?:dev[ =]false|(?:variant|configuration)[ =]\w*release)\b/i.test(args.join(' '));

/** Returns the settings in `store.env`. One without a value counts as missing. */
const readStoreSettings = (folder) =>
  Object.fromEntries(
    Object.entries(parseEnv(readFileSync(join(folder, FILE), 'utf8'))).filter(([, value]) => value),
  );

/** Returns a line for each needed module whose name is in no file of `modules`. */
const findMissingModules = (folder) => {
  const modules = join(folder, 'modules');
  const files = (existsSync(modules) ? readdirSync(modules, { recursive: true }) : [])
    .map((name) => join(modules, name))
    .filter((path) => statSync(path, { throwIfNoEntry: false })?.isFile());
  const isNamed = (name) => {
    const word = new RegExp(`\\b${name}\\b`);
    return files.some((file) => word.test(readFileSync(file, 'latin1')));
  };
  return NEEDED_MODULES.filter((name) => !isNamed(name)).map(
    (name) => `${name} is in no file of modules. A compiled module can name it in its package.json`,
  );
};

/** Returns a line for each setting that is missing or can't be right. */
const findFaults = (settings) =>
  Object.entries(NEEDED).flatMap(([name, { isRight, description }]) => {
    const value = settings[PREFIX + name];
    return isRight(value ?? '') ? [] : `${PREFIX}${name} ${value ? `must be ${description}` : 'is missing'}`;
  });

/**
 * Replaces all settings of the build by those in `store.env`, because those in `.env` belong to the sandbox bank.
 * Ends the build if one of them, or a needed native module, is missing or can't be right. Xcode lists the lines
 * that begin with "error:".
 */
const takeStoreSettings = (folder) => {
  const settings = readStoreSettings(folder);
  const faults = [...findFaults(settings).map((fault) => `${FILE}: ${fault}`), ...findMissingModules(folder)];
  if (faults.length > 0) {
    console.error(faults.map((fault) => `error: ${fault}`).join('\n'));
    process.exit(1);
  }
  for (const name of Object.keys(process.env).filter((each) => each.startsWith(PREFIX))) {
    delete process.env[name];
  }
  // With another `NODE_ENV` of the shell, the release would contain parts that only developers need.
  Object.assign(process.env, settings, { NODE_ENV: 'production', BABEL_ENV: 'production' });
};

module.exports = { NEEDED, findFaults, isRelease, readStoreSettings, takeStoreSettings };
