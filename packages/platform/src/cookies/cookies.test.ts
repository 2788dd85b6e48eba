import manager from '@preeternal/react-native-cookie-manager';
import { copyCookies } from './cookies';

test('an iPhone copies each cookie to the site that set it', async () => {
  const cookie = { name: 'SESSION', value: '1', domain: '.bank.test', path: '/icd' };
  const set = jest.spyOn(manager, 'set');
  manager.getAllAsArray = jest.fn(async () => [cookie]);
  await copyCookies('webKit', 'foundation');
  expect(manager.getAllAsArray).toHaveBeenCalledWith({ iosCookieStore: 'webKit' });
  expect(set).toHaveBeenCalledWith('https://bank.test/icd', cookie, { iosCookieStore: 'foundation' });
});
