/*
 * Calls setShortcut twice in one run, as two drawings of the application would, and counts the
 * links opened.
 */
import { shortcuts } from '@zq/platform';
import { Linking } from 'react-native';
import { setShortcut } from './shortcuts';

test('opens the shortcut that started the application only once, even if Android draws the application again', async () => {
  const shortcut = { userInfo: { url: 'zqaction://virements' } };
  jest.spyOn(shortcuts, 'set').mockResolvedValue();
  jest.spyOn(shortcuts, 'listen').mockReturnValue(() => {});
  jest.spyOn(shortcuts, 'getInitial').mockResolvedValue(shortcut);
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  const now = jest.spyOn(Date, 'now').mockReturnValue(0);
  setShortcut();
  // Lets the promise of getInitial settle, so that its link is opened before the clock moves on.
  await new Promise(setImmediate);
  now.mockReturnValue(60_000);
  setShortcut();
  await new Promise(setImmediate);
  expect(open.mock.calls).toEqual([['zqaction://virements']]);
});
