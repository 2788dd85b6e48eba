/*
 * Checks what the application reads from its settings: the defaults, newly fetched values and
 * values with mistakes. The first two tests go through the hooks and share one `remoteConfig`. The
 * second leaves 120 active, so the first, which expects 90, has to run before it. The others
 * replace one result of `getString`.
 */
import { renderHook, waitFor } from '@testing-library/react-native';
import { crashlytics } from '@zq/platform';
import { TurboModuleRegistry } from 'react-native';
import {
  getCmpRemoteConfig,
  getExternalUrlPatternWhitelistRemoteConfig,
  getRemoteRecord,
  remoteConfig,
  setupRemoteConfigDefaults,
  useActivateFetchedRemoteConfig,
  useFetchAndActivateRemoteConfig,
} from '.';

const recordError = jest.spyOn(crashlytics, 'recordError');
beforeEach(() => recordError.mockClear());

test('starts with the default values if the service is missing, and records one error', async () => {
  const { result } = renderHook(useFetchAndActivateRemoteConfig);
  expect(result.current).toBe(false);
  await waitFor(() => expect(result.current).toBe(true));
  expect(recordError.mock.calls.map(([, tag]) => tag)).toEqual(['fetchAndActivateRemoteConfig']);

  // This number changes with every default that is added or removed.
  expect(Object.keys(remoteConfig.getAll())).toHaveLength(64);
  expect([
    remoteConfig.getBoolean('new_cards_menu_enabled'),
    remoteConfig.getNumber('dsp2_days_interval'),
    remoteConfig.getString('restitution_id_url'),
  ]).toEqual([true, 90, 'https://bank.test/swm/swm-restitution.html?enseigne=zq']);
  // Records are stored as JSON text by `setupRemoteConfigDefaults`, so this also covers the way
  // back through `getRemoteRecord`.
  expect(getCmpRemoteConfig()).toEqual({ enabled: true, consentValidityDurationInMonths: 6 });
});

test('activates new settings when the customer enters the next time', async () => {
  // The hook under test sets no defaults itself.
  await setupRemoteConfigDefaults(remoteConfig);
  // The first value is broken JSON, and the number arrives as text.
  const fetchValues = jest.fn(async () => ({ privacy_center: '{oops', dsp2_days_interval: '120' }));
  jest.spyOn(TurboModuleRegistry, 'get').mockReturnValue({ fetchValues } as never);

  renderHook(useActivateFetchedRemoteConfig);
  await waitFor(() => expect(fetchValues).toHaveBeenCalled());
  // The hook activates before it fetches. The 120 has arrived for the next time only, so 90 still
  // counts.
  expect(remoteConfig.getNumber('dsp2_days_interval')).toBe(90);

  renderHook(useActivateFetchedRemoteConfig);
  await waitFor(() => expect(remoteConfig.getNumber('dsp2_days_interval')).toBe(120));
  // The broken text can't be parsed, so the whole record falls back to its default, and no error
  // is recorded.
  expect(getCmpRemoteConfig()).toEqual({ enabled: true, consentValidityDurationInMonths: 6 });
  expect(recordError).not.toHaveBeenCalled();
});

// A member is tried as it is and then without its quotes. So 'oui' gives the default false and
// 'true' becomes true for `enabled`, but the label 'true' already is a text and stays one. The
// number 12 has no entries, which leaves an empty record.
test.each([
  ['wrong members', { enabled: 'oui', label: { fr: 'Kwibo' } }, { enabled: false, label: 'Kwibo' }],
  ['members in quotes', { enabled: 'true', label: 'true' }, { enabled: true, label: 'true' }],
  ['a missing member', { enabled: true }, { enabled: true }],
  ['an unknown member', { enabled: true, colour: 1 }, { enabled: true, colour: 1 }],
  ['a number instead of members', 12, {}],
])('reads a record with %s', (_, written, read) => {
  jest.spyOn(remoteConfig, 'getString').mockReturnValueOnce(JSON.stringify(written));
  expect(getRemoteRecord('kwibo_tabbar_settings')).toEqual(read);
});

// Only '7' parses to a number. The list [3] isn't unpacked, so it gets the default 0 like the
// rest.
test.each([
  ['7', 7],
  ['', 0],
  ['x', 0],
  [null, 0],
  [[3], 0],
])('a number written as %j reads as %d', (written, read) => {
  const settings = JSON.stringify({ firstEligibleSession: written });
  jest.spyOn(remoteConfig, 'getString').mockReturnValueOnce(settings);
  expect(getRemoteRecord('kwibo_banner_settings')).toEqual({ firstEligibleSession: read });
});

test('allows no other addresses if the bank’s list has mistakes', () => {
  const getString = jest.spyOn(remoteConfig, 'getString');
  getString.mockReturnValueOnce('["^https://partner.test/", "", null]');
  expect(getExternalUrlPatternWhitelistRemoteConfig()).toEqual(['^https://partner.test/']);
  // Valid JSON, but a text instead of a list. It isn't taken as a list of one pattern, and the
  // default list applies.
  getString.mockReturnValueOnce('"https://partner.test/"');
  expect(getExternalUrlPatternWhitelistRemoteConfig()).toEqual([]);
});
