import { PermissionsAndroid } from 'react-native';
import { androidPermissions } from './androidPermissions';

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
