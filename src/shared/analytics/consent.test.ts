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

test.each<[string, Partial<LocalConsent>, object]>([
  ['nothing', {}, {}],
  ['a refusal of what the service needs', { PRIVACY_CAT_2: '0' }, {}],
  ['a refusal of the exempt measure', { PRIVACY_CAT_4A: '0' }, { PRIVACY_CAT_4A: '0' }],
  ['an acceptance', { PRIVACY_CAT_5: '1' }, { PRIVACY_CAT_5: '1' }],
])('%s that is stored gives an answer for every purpose', (_name, stored, answers) => {
  expect(getUserPrivacyConsent({ ...nothing, ...stored })).toEqual({ ...allRefusedPrivacy, ...answers });
});

test('who asks for a consent that can’t be read hears that it was not given', async () => {
  jest.spyOn(TagManagerSdk, 'getLocalConsent').mockRejectedValue(new Error('no kit'));
  expect(
    await Promise.all([
      isUserHasAcceptedAnalyticsPrivacy(),
      isUserHasAcceptedAdjustCookies(),
      isUserHasAcceptedPrivacyCategory('PRIVACY_CAT_2'),
    ]),
  ).toEqual([false, false, false]);
});

const at = (text: string) => new Date(text).getTime();
const sixMonths = { enabled: true, consentValidityDurationInMonths: 6 };

test.each<[string, settings: object, savedAt: number, isAsked: boolean]>([
  ['at the first start', sixMonths, 0, true],
  ['nowhere that the bank does not ask', { enabled: false }, 0, false],
  ['not before its months are over', sixMonths, at('2026-02-15T12:01'), false],
  ['once they are', sixMonths, at('2026-02-15T11:59'), true],
  ['not within six months when none are set', { enabled: true }, at('2026-02-16T12:00'), false],
  [
    'after six months when nonsense is set',
    { enabled: true, consentValidityDurationInMonths: 'x' },
    at('2026-02-14T12:00'),
    true,
  ],
  [
    'at each start when it holds for no time',
    { enabled: true, consentValidityDurationInMonths: 0 },
    at('2026-08-15T11:59'),
    true,
  ],
])('consent is asked for %s', async (_name, settings, savedAt, isAsked) => {
  jest.useFakeTimers({ now: at('2026-08-15T12:00') });
  jest.spyOn(TagManagerSdk, 'getLastTimeConsentWasSaved').mockResolvedValue(savedAt);
  expect(await shouldCmpBeDisplayed(settings as typeof sixMonths)).toBe(isAsked);
  jest.useRealTimers();
});
