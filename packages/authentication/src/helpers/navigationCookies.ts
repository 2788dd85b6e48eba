import { cookies } from '@zq/platform';

/** The site recognises a device by its "NAVID" cookies, which a backup carries to another one. */
export const removeAllNavIDCookies = async (siteBaseUrl: string): Promise<void> => {
  for (const { name } of await cookies.read(siteBaseUrl)) {
    if (name.includes('NAVID')) {
      await cookies.remove(siteBaseUrl, name);
    }
  }
};
