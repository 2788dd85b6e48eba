/*
 * Checks how `copyCookies` carries cookies from one of an iPhone's stores, its first argument, to
 * the other. The library's functions are replaced, so no real store is touched.
 */
import manager from '@preeternal/react-native-cookie-manager';
import { copyCookies } from './cookies';

test('an iPhone copies each cookie to the site that set it', async () => {
  const cookie = { name: 'SESSION', value: '1', domain: '.bank.test', path: '/icd' };
  const set = jest.spyOn(manager, 'set');
  manager.getAllAsArray = jest.fn(async () => [cookie]);
  await copyCookies('webKit', 'foundation');
  expect(manager.getAllAsArray).toHaveBeenCalledWith({ iosCookieStore: 'webKit' });
  // The address is built from the cookie: the domain loses its leading dot, and the path follows.
  expect(set).toHaveBeenCalledWith('https://bank.test/icd', cookie, { iosCookieStore: 'foundation' });
});

test('a cookie that the library refuses does not stop the others', async () => {
  const refused = { name: 'a[b]', value: '1', domain: 'adverts.test' };
  const session = { name: 'SESSION', value: '1', domain: 'bank.test' };
  // The refused cookie comes first, so the other is copied only if the failure is contained.
  // Without a path, its address ends in "/".
  manager.getAllAsArray = jest.fn(async () => [refused, session]);
  const set = jest.spyOn(manager, 'set').mockImplementation(async (_url, { name }) => {
    if (name === refused.name) {
      throw new Error('Cookie name contains characters unsupported by native stores');
    }
    return true;
  });
  await copyCookies('webKit', 'foundation');
  expect(set).toHaveBeenCalledWith('https://bank.test/', session, { iosCookieStore: 'foundation' });
});
