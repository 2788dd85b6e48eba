/*
 * Sends `askForNotifications` down both of its ways by replacing the lookup of native modules.
 * `engagement` looks its module up at each call, so the second half can take the service away
 * without importing anything again.
 */
import { TurboModuleRegistry } from 'react-native';
import { notifications } from '../notifications/notifications';
import { engagement } from './engagement';

test('the service asks about notifications, or the phone itself if there is no service', () => {
  const askForNotifications = jest.fn();
  const find = jest.spyOn(TurboModuleRegistry, 'get').mockReturnValue({ askForNotifications } as never);
  const askForPermission = jest.spyOn(notifications, 'askForPermission');
  engagement.askForNotifications();
  expect(askForNotifications).toHaveBeenCalledTimes(1);
  expect(askForPermission).not.toHaveBeenCalled();

  find.mockReturnValue(null);
  engagement.askForNotifications();
  expect(askForPermission).toHaveBeenCalledTimes(1);
});
