import { cookies } from '@zq/platform';

/**
 * Removes the "NAVID" cookies, by which the site recognises a device. A backup can bring
 * them to another device.
 */
export const removeAllNavIDCookies = async (siteBaseUrl: string): Promise<void> => {
  for (const { name } of await cookies.read(siteBaseUrl)) {
    if (name.includes('NAVID')) {
      await cookies.remove(siteBaseUrl, name);
    }
  }
};
