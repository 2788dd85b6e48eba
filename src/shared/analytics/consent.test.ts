/*
 * Checks how a stored consent is read and when the customer is asked again, with the reads from
 * `TagManagerSdk` replaced by Jest spies. The timing cases reach the date check only because
 * nothing here calls `saveConsent`: its module-level flag would make `shouldCmpBeDisplayed` return
 * false in the cases after it.
 */
import { TagManagerSdk, type LocalConsent } from '@zq/analytics';
import {
  allRefusedPrivacy,
  getUserPrivacyConsent,
  isUserHasAcceptedAdjustCookies,
  isUserHasAcceptedAnalyticsPrivacy,
  isUserHasAcceptedPrivacyCategory,
  shouldCmpBeDisplayed,
} from '.';

const nothing: LocalConsent = {
  PRIVACY_CAT_1: null,
  PRIVACY_CAT_2: null,
  PRIVACY_CAT_3: null,
  PRIVACY_CAT_4: null,
  PRIVACY_CAT_4A: null,
  PRIVACY_CAT_5: null,
};

// A stored '0' for PRIVACY_CAT_2 must leave the result equal to `allRefusedPrivacy`, while a '0'
// for PRIVACY_CAT_4A must come through as stored.
test.each<[string, Partial<LocalConsent>, object]>([
  ['no answer', {}, {}],
  ['a refusal of what the service needs', { PRIVACY_CAT_2: '0' }, {}],
  ['a refusal of the exempt measure', { PRIVACY_CAT_4A: '0' }, { PRIVACY_CAT_4A: '0' }],
  ['an acceptance', { PRIVACY_CAT_5: '1' }, { PRIVACY_CAT_5: '1' }],
])('returns an answer for every purpose if the device has stored %s', (_name, stored, answers) => {
  expect(getUserPrivacyConsent({ ...nothing, ...stored })).toEqual({ ...allRefusedPrivacy, ...answers });
});

test('treats a consent that can’t be read as refused', async () => {
  jest.spyOn(TagManagerSdk, 'getLocalConsent').mockRejectedValue(new Error('no kit'));
  expect(
    await Promise.all([
      isUserHasAcceptedAnalyticsPrivacy(),
      isUserHasAcceptedAdjustCookies(),
      isUserHasAcceptedPrivacyCategory('PRIVACY_CAT_2'),
    ]),
  ).toEqual([false, false, false]);
});

/**
 * Text without a zone is read as local time, which `setMonth` also uses, so the cases one minute
 * apart hold in whatever zone the tests run.
 */
const at = (text: string) => new Date(text).getTime();
const sixMonths = { enabled: true, consentValidityDurationInMonths: 6 };

// Six months from 15 February 12:01 end on 15 August 12:01, a minute after the fixed clock,
// whereas 11:59 has expired. The 'x' has to fall back to six months, because adding it to the
// month would give an invalid date that never counts as past.
test.each<[string, settings: object, savedAt: number, isAsked: boolean]>([
  ['asks for the consent at the first start', sixMonths, 0, true],
  ['never asks if the bank has switched the question off', { enabled: false }, 0, false],
  ['doesn’t ask again while the consent is valid', sixMonths, at('2026-02-15T12:01'), false],
  ['asks again once the consent has expired', sixMonths, at('2026-02-15T11:59'), true],
  ['accepts a date that is ahead by a time zone', sixMonths, at('2026-08-16T11:59'), false],
  ['asks again if the phone’s clock was ahead at the answer', sixMonths, at('2028-08-15T12:00'), true],
  [
    'doesn’t ask again within six months if no duration is set',
    { enabled: true },
    at('2026-02-16T12:00'),
    false,
  ],
  [
    'asks again after six months if the duration is invalid',
    { enabled: true, consentValidityDurationInMonths: 'x' },
    at('2026-02-14T12:00'),
    true,
  ],
  [
    'asks at each start if the duration is 0',
    { enabled: true, consentValidityDurationInMonths: 0 },
    at('2026-08-15T11:59'),
    true,
  ],
])('%s', async (_name, settings, savedAt, isAsked) => {
  jest.useFakeTimers({ now: at('2026-08-15T12:00') });
  jest.spyOn(TagManagerSdk, 'getLastTimeConsentWasSaved').mockResolvedValue(savedAt);
  expect(await shouldCmpBeDisplayed(settings as typeof sixMonths)).toBe(isAsked);
  jest.useRealTimers();
});
