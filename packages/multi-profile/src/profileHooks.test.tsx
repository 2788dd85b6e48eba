/*
 * Renders the hooks over stored profiles. The switch saves a second profile, and the storage
 * listeners then make the count hook read again.
 */
import { act, renderHook } from '@testing-library/react-native';
import {
  clearAllStorage,
  createProfile,
  resetCurrentProfile,
  setupProfiles,
  switchToProfile,
  useIsMultiProfileActivated,
  useProfileCount,
} from '.';

const SITE = 'https://bank.test';

test('updates the screens when the number of profiles changes', async () => {
  clearAllStorage();
  await setupProfiles(SITE);
  const seen: unknown[] = [];
  renderHook(() => seen.push(useProfileCount()));
  const { result, rerender } = renderHook(useIsMultiProfileActivated);
  expect(seen).toEqual([1]);
  // `setupProfiles` stores a profile without making it current, so the answer is still open.
  expect(result.current).toBeNull();

  await act(() => switchToProfile(createProfile('Claire'), SITE));
  rerender({});
  expect([seen.at(-1), result.current]).toEqual([2, true]);
  resetCurrentProfile();
  rerender({});
  expect(result.current).toBe(true);
});
