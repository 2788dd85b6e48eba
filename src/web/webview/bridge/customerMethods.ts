/*
 * Answers a page from the stored user data and lets it set two enrolment flags there. Results go
 * to the page through `callPage`, under the name of a callback, and not back to the code that runs
 * the method. The data is read during the call, so an answer shows what is stored at that moment.
 */
import { storage } from '@zq/core';
import { ZQDeviceInfo } from '@zq/platform';
import { hasVigiloActivated } from '@/security/signature/terminals';
import { rootStore } from '@/shared/store/access';
import type { BridgeMethod } from './BridgeCall';
import { callPage } from './callPage';
import type { BridgeMethods } from './methodNames';
import { toText } from './toText';

const { User } = storage;

/** Methods that read or change what the application stores about the customer. */
export const customerMethods = {
  getDroits: ({ webview }) => callPage(webview, 'callback_getDroits', User.getRights()),

  /** The next two methods answer with the same callback. */
  GETSASObject: ({ webview, isOfOwnSite }) =>
    callPage(webview, 'callback_getProfilTiers', readSignIn(isOfOwnSite)),
  // The stored profile is spread first, so the values after it win over fields of the same name.
  // `isVigiloActif` and `P007` carry the same text.
  getProfilTiers: async ({ webview }) => {
    const isVigiloActif = String(await hasVigiloActivated(rootStore().signatureStore));
    callPage(webview, 'callback_getProfilTiers', {
      ...User.getProfilTiers(),
      appVersion: `v${ZQDeviceInfo.APP_VERSION}`,
      isTablet: String(ZQDeviceInfo.IS_TABLET),
      isVigiloActif,
      P007: isVigiloActif,
    });
  },

  setEpiEnrolledOnDevice: keepFlag('isEpiEnrolledInThisDevice', 'callbackSetEpiEnrolledOnDevice'),
  setWeroEnrolledOnDevice: keepFlag('isWeroEnrolledInThisDevice', 'callbackSetWeroEnrolledOnDevice'),
} satisfies BridgeMethods;

/**
 * The session key, its id and the token are added only if `isOfOwnSite` is true. Otherwise `false`
 * is spread, which adds no fields, so the page doesn't even see their names.
 */
const readSignIn = (isOfOwnSite: boolean) => ({
  objectData: {
    code_etoile: User.getItem('codeEtoile'),
    date_dern_con: User.getItem('dateDernCon'),
    canal_dern_con: User.getItem('canalDernCon'),
    droits: User.getRights(),
    id_stat: User.getItem('idStat'),
    ...(isOfOwnSite && {
      clesession: User.getItem('cleSession'),
      id_cle: User.getItem('idCle'),
      jeton: User.getItem('authToken'),
    }),
  },
  localData: { isClientMemorise: String(Boolean(User.getItem('codeEtoile'))) },
});

/**
 * Returns a method that stores a flag and answers with the stored value. Anything except true or false
 * changes nothing.
 */
function keepFlag(
  key: 'isEpiEnrolledInThisDevice' | 'isWeroEnrolledInThisDevice',
  callback: string,
): BridgeMethod {
  // `customerMethods` calls `keepFlag` while the module loads, which works because function
  // declarations are hoisted. A `const` in this place would not be initialised yet.
  return ({ parameters, webview }) => {
    const value = toText(parameters.value);
    if (value === 'true' || value === 'false') {
      User.setItem(key, value === 'true');
    }
    // Reads the flag again after the write, so after a refused value such as "oui" the page gets
    // the earlier one.
    callPage(webview, callback, { [key]: User.getItem(key) });
  };
}
