import { PermissionsAndroid, Platform } from 'react-native';
import { androidPermissions } from './androidPermissions';
import type { Permissions } from './types';

const { PERMISSIONS, RESULTS } = PermissionsAndroid;

test('the calendar needs the permission to read and the one to write', async () => {
  const granted = new Set<string>([PERMISSIONS.WRITE_CALENDAR]);
  jest.spyOn(PermissionsAndroid, 'check').mockImplementation(async (name) => granted.has(name));
  const request = jest.spyOn(PermissionsAndroid, 'request').mockImplementation(async (name) => {
    granted.add(name);
    return RESULTS.GRANTED;
  });
  expect(await androidPermissions.check('calendar')).toBe('denied');
  expect(await androidPermissions.request('calendar')).toBe('granted');
  expect(await androidPermissions.check('calendar')).toBe('granted');

  request.mockResolvedValueOnce(RESULTS.NEVER_ASK_AGAIN);
  expect(await androidPermissions.request('calendar')).toBe('blocked');
});

test.each([
  [28, 'asks before it adds to the downloads', 1],
  [29, 'adds to the downloads without asking', 0],
])('on level %i, Android %s', async (version, _, times) => {
  jest.spyOn(Platform, 'Version', 'get').mockReturnValue(version);
  const request = jest.spyOn(PermissionsAndroid, 'request').mockClear().mockResolvedValue(RESULTS.GRANTED);
  const phone = { PermissionsAndroid, Platform };
  jest.resetModules();
  jest.doMock('react-native', () => phone);
  const ofLevel = (require('./androidPermissions') as { androidPermissions: Permissions }).androidPermissions;
  expect(await ofLevel.request('storageWrite')).toBe('granted');
  expect(request).toHaveBeenCalledTimes(times);
});
