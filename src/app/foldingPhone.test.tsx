/*
 * Starts the application on a device that reports itself as a tablet, and holds back the answer
 * about its hinge. Nothing may be drawn until that answer arrives, and a hinge then makes the
 * device count as a phone.
 */
import { act, render, screen } from '@testing-library/react-native';
import { ZQDeviceInfo } from '@zq/platform';
import { hasPlatformFeatureAsync } from 'expo-device';
import { AppRegistry } from 'react-native';
import { connectToBank } from '../../sandbox/testing';

jest.mock('expo-device', () => ({
  DeviceType: { TABLET: 2 },
  deviceType: 2,
  hasPlatformFeatureAsync: jest.fn(),
}));
jest.mock('./App', () => ({ ...jest.requireActual('./App'), App: 'App' }));

test('draws nothing on an open folding phone before it counts as a phone', async () => {
  // The promise hands its `resolve` to this variable, so the test decides when the answer comes.
  let answer = (_hasHinge: boolean) => {};
  jest.mocked(hasPlatformFeatureAsync).mockReturnValue(
    new Promise((resolve) => {
      answer = resolve;
    }),
  );
  connectToBank();
  const register = jest.spyOn(AppRegistry, 'registerComponent');
  // Required only now, so that the spy already sees the registration.
  require('./start');
  const Application = register.mock.calls.find(([name]) => name === 'main')![1]();
  render(<Application />);
  await act(() => new Promise((resolve) => setTimeout(resolve, 20)));
  expect(screen.toJSON()).toBeNull();
  await act(async () => answer(true));
  expect(screen.toJSON()).toMatchObject({ type: 'App' });
  expect(ZQDeviceInfo.IS_TABLET).toBe(false);
});
