/*
 * Checks the rules for a build for the stores from two sides. The first tests read the real
 * `store.env` and compare its names with `NEEDED` and with the program's source. The others use
 * `whole`, a complete set of invented values: they change one entry and look at the faults, or
 * write it to a temporary folder and let `takeStoreSettings` work on it. That last function
 * changes the `process.env` of the test process itself, and ends the process if it finds a fault.
 */
import { mkdirSync, mkdtempSync, readFileSync, readdirSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { dirname, join } from 'node:path';
import { NEEDED, findFaults, isRelease, takeStoreSettings } from './storeSettings';

const read = (path: string) => readFileSync(join(__dirname, '..', path), 'utf8');
const needed = Object.keys(NEEDED);

test('store.env has a line for each address that a phone would lack without it', () => {
  // Finds the settings that fall back to `servingOrigin`, either alone or at the start of a
  // template. For example, `EXPO_PUBLIC_SITE_URL ?? servingOrigin` gives `SITE_URL`.
  const addresses = read('packages/core/src/env/ENV.ts').matchAll(
    /_PUBLIC_(\w+) \?\?\s+`?(?:\$\{)?servingOrigin/g,
  );
  const lines = read('store.env').matchAll(/^EXPO_PUBLIC_(\w+)=/gm);
  // Both comparisons go one way: `NEEDED` may hold more than these addresses, and `store.env` may
  // hold more than `NEEDED`. Only the names count here, so a line without a value after "="
  // passes.
  expect(needed).toEqual(expect.arrayContaining(Array.from(addresses, ([, name]) => name)));
  expect(Array.from(lines, ([, name]) => name)).toEqual(expect.arrayContaining(needed));
});

test('store.env names each setting that the program reads', () => {
  const programs = ['src', 'packages'].flatMap((folder) =>
    readdirSync(join(__dirname, '..', folder), { recursive: true, encoding: 'utf8' })
      .filter((name) => /\.tsx?$/.test(name))
      .map((name) => read(join(folder, name))),
  );
  const settings = programs.join('\n').match(/\bEXPO_PUBLIC_[A-Z]\w+/g) ?? [];
  const known = read('store.env');
  // Without this, a search that finds no files or no names would let the next check pass with an
  // empty list. Repeated names count each time.
  expect(settings.length).toBeGreaterThan(needed.length);
  expect(settings.filter((name) => !known.includes(`${name}=`))).toEqual([]);
});

const SITE = 'https://www.bank.test';
const OTHERS = {
  VELBRIO_URL: 'https://www.partner.test/simulation',
  DEAF_SERVICES_URL: 'https://www.partner.test/bank',
  PAYMENT_APP_STORE_URL: 'https://play.store.test/apps/details?id=test.bank.pay',
  BANK_DOMAINS: 'bank.test,zorvan.test',
  GROUP_BANK_CODES: '{"Zorvan":[19999],"Halvern":[12345,"Halv"]}',
  OOB_CERTIFICATE_END: '0a1b2c',
  CUSTOMER_SERVICE_NUMBER: '01 99 00 10 10',
  DEAF_SERVICES_HASH: '0123456789abcdef0123456789abcdef',
  PAYMENT_APP_ID: 'test.bank.pay',
  TAG_SITE_ID: '1234',
  TAG_CONTAINER_ID_ANDROID: '12',
  TAG_CONTAINER_ID_IOS: '13',
  ATTRIBUTION_APP_TOKEN: 'abc123abc123',
  ATTRIBUTION_EU_HOST: 'eu.vendor.test',
  ATTRIBUTION_SOCIAL_APP_ID: '1234567890123456',
};
/**
 * The order matters: `OTHERS` comes last and replaces the site address where a setting needs
 * another form. A new needed address is covered without a change, but a new setting of another
 * form needs its own entry in `OTHERS`.
 */
const whole = { ...Object.fromEntries(needed.map((name) => [name, SITE])), ...OTHERS };

/**
 * Adds the prefix that `findFaults` expects, and cuts each fault down to its name:
 * "EXPO_PUBLIC_TAG_SITE_ID is missing" becomes "EXPO_PUBLIC_TAG_SITE_ID".
 */
const refusedIn = (settings: object) =>
  findFaults(
    Object.fromEntries(Object.entries(settings).map(([name, value]) => [`EXPO_PUBLIC_${name}`, value])),
  ).map((fault) => fault.replace(/ (?:is|must be) .*/, ''));

test('a build for the stores accepts a file with all settings', () => {
  expect(refusedIn(whole)).toEqual([]);
});

test.each([
  ['a missing setting', { TAG_SITE_ID: undefined }],
  ['an address that ends with "/"', { SITE_URL: 'https://www.bank.test/' }],
  ['the address of a page instead of its site', { COOKIE_CHARTER_URL: 'https://www.bank.test/charter' }],
  ['an address with a query', { SITE_URL: 'https://www.bank.test?a=1' }],
  ['an address in the clear', { SITE_URL: 'http://www.bank.test' }],
  ['the sandbox bank', { SITE_URL: 'https://localhost:4000' }],
  ['the sandbox bank in the local network', { SITE_URL: 'https://192.168.1.20:4000' }],
  ['the domains in .env', { BANK_DOMAINS: 'zq.example,zorvan.example' }],
  ['a domain with "https://"', { BANK_DOMAINS: 'https://bank.test' }],
  ['domains with a space between', { BANK_DOMAINS: 'bank.test, zorvan.test' }],
  ['bank codes with a missing brace', { GROUP_BANK_CODES: '{"Zorvan":[19999]' }],
  ['a bank code that is not in a list', { GROUP_BANK_CODES: '{"Zorvan":19999}' }],
  ['a bank code that would match no account', { GROUP_BANK_CODES: '{"Zorvan":["19999"]}' }],
  ['bank codes without a bank', { GROUP_BANK_CODES: '[[19999]]' }],
  ['a whole serial number instead of its end', { OOB_CERTIFICATE_END: '04:9f:0a:1b:2c' }],
])('a build for the stores refuses %s', (_, change) => {
  // The list must match exactly, so the changed setting is refused and no other one is. The code
  // "19999" fails because it is a text that begins with a digit, and `[[19999]]` only because the
  // value doesn't begin with "{".
  expect(refusedIn({ ...whole, ...change })).toEqual(
    Object.keys(change).map((name) => `EXPO_PUBLIC_${name}`),
  );
});

test.each([
  ['needs store.env if Gradle makes a release', 'export:embed --platform android --dev false', true],
  ['needs store.env if Xcode makes a release', 'export:embed --platform ios --dev false', true],
  ['needs store.env for a release on a connected Android phone', 'run:android --variant release', true],
  ['needs store.env for a release on a connected iPhone', 'run:ios --configuration Release', true],
  ['needs no setting while Xcode debugs', 'export:embed --platform ios --dev true', false],
  ['needs no setting for development', 'run:android', false],
  ['needs no setting for the check of the bundles', 'export --platform android', false],
])('a build for phones %s', (_, command, isForStores) => {
  // `isRelease` joins the arguments with spaces again, so `--dev` and `false` are found even
  // though they are separate arguments.
  expect(isRelease(['node', 'expo', ...command.split(' ')])).toBe(isForStores);
});

/** Runs a build for the stores, with native modules in these files. */
const buildWith = (modules: Record<string, string>) => {
  const folder = mkdtempSync(join(tmpdir(), 'store-'));
  const lines = Object.entries(whole).map(([name, value]) => `EXPO_PUBLIC_${name}=${value}`);
  writeFileSync(join(folder, 'store.env'), lines.join('\n'));
  for (const [file, text] of Object.entries(modules)) {
    mkdirSync(join(folder, 'modules', dirname(file)), { recursive: true });
    writeFileSync(join(folder, 'modules', file), text);
  }
  try {
    takeStoreSettings(folder);
  } finally {
    // Also runs when the replaced `process.exit` throws, so a refused build leaves no folder
    // behind.
    rmSync(folder, { recursive: true });
  }
};

/**
 * Between them, these files name all needed modules: one in native source, three in a
 * `package.json`. The search accepts a name in any file under `modules`.
 */
const MODULES = {
  'approvals/ios/Approvals.m': 'RCT_EXPORT_MODULE(OobSDK)',
  'vendors/package.json': '{ "description": "Biometrics, AccessibleFocusView, ZQCrashReporter" }',
};

test('a build for the stores stops if a needed native module is missing', () => {
  // The replacement has to throw. If it just returned, `takeStoreSettings` would go on after the
  // faults and replace the settings in `process.env`.
  jest.spyOn(process, 'exit').mockImplementation(() => {
    throw new Error('stopped');
  });
  const write = jest.spyOn(console, 'error').mockImplementation();
  expect(() => buildWith({})).toThrow('stopped');
  // `OobSDKs` must not count as `OobSDK`, because the search looks for whole words.
  expect(() => buildWith({ ...MODULES, 'approvals/ios/Approvals.m': 'RCT_EXPORT_MODULE(OobSDKs)' })).toThrow(
    'stopped',
  );
  // Each refused build writes all its faults in one call, so there is one list of names for each
  // build. The first has no `modules` folder at all and lacks all four.
  expect(write.mock.calls.map(([text]) => String(text).match(/\w+(?= is in no file)/g))).toEqual([
    ['OobSDK', 'ZQCrashReporter', 'Biometrics', 'AccessibleFocusView'],
    ['OobSDK'],
  ]);
});

test('a build for the stores takes nothing from the shell or from .env', () => {
  // `SITE_URL` is also in the file and must be replaced. `SHOW_TEST` isn't, so it must disappear.
  Object.assign(process.env, {
    NODE_ENV: 'development',
    EXPO_PUBLIC_SITE_URL: 'http://localhost:4000',
    EXPO_PUBLIC_SHOW_TEST: '1',
  });
  buildWith(MODULES);
  const { NODE_ENV, EXPO_PUBLIC_SITE_URL, EXPO_PUBLIC_SHOW_TEST } = process.env;
  expect([NODE_ENV, EXPO_PUBLIC_SITE_URL, EXPO_PUBLIC_SHOW_TEST]).toEqual(['production', SITE, undefined]);
});
