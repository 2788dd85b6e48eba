/*
 * Mounts the component once and then reads two consent answers from outside it, as the entry
 * screen does. The shared observable carries each answer into the mounted component, which passes
 * it to the analytics.
 */
import { act, render } from '@testing-library/react-native';
import { TagManagerSdk } from '@zq/analytics';
import { analytics, engagement } from '@zq/platform';
import { remoteConfig } from '@/shared/remote-config';
import { AnalyticsSetup, readAnalyticsConsent } from './AnalyticsSetup';

test('the analytics follow an answer that is read after the entry screen has closed', async () => {
  jest.spyOn(remoteConfig, 'getBoolean').mockReturnValue(true);
  const collect = jest.spyOn(analytics, 'setAnalyticsCollectionEnabled');
  const tell = jest.spyOn(engagement, 'saveUser');
  const consent = jest.spyOn(TagManagerSdk, 'getLocalConsent');
  render(<AnalyticsSetup />);
  for (const answer of ['1', '0']) {
    consent.mockResolvedValueOnce({ PRIVACY_CAT_4: answer } as never);
    await act(readAnalyticsConsent);
  }
  // The first `false` comes from the initial render, before an answer is read. '1' then gives
  // `true`, and '0' gives `false`.
  expect(collect.mock.calls).toEqual([[false], [true], [false]]);
  expect(tell.mock.calls).toEqual(
    [true, false].map((has_agreed_tracking) => [{ attributes: { has_agreed_tracking } }]),
  );
});
