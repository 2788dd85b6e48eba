import { EctLogger } from '@zq/authentication';
import { ProfileTier, storage, type ServerAnswer } from '@zq/core';
import { uuidv4 } from '@zq/platform';
import { BiometricApi, type BiometricTokenBlock } from '../biometric/BiometricApi';
import { forgetFormerCustomer } from './forgetFormerCustomer';

/** What the sign-in server tells of the customer; any member may be absent. */
type SignInData = {
  jeton?: string;
  code_etoile?: string;
  droits?: string[];
  profil_tiers?: Record<string, string>;
  id_stat?: string;
  date_dern_con?: string;
  canal_dern_con?: string;
  clesession?: string;
  id_cle?: string;
  id_reg_brand?: string;
  bio?: BiometricTokenBlock;
};

/** Members that are stored as they come. */
const storedAs = {
  date_dern_con: 'dateDernCon',
  canal_dern_con: 'canalDernCon',
  clesession: 'cleSession',
  id_cle: 'idCle',
  id_reg_brand: 'id_reg_brand',
} as const;

/** Keeps what a sign-in brought, for the next sign-in, the screens and the bank's pages. */
export const handleSasData = async ({ donnees }: ServerAnswer): Promise<void> => {
  if (typeof donnees !== 'object' || donnees === null) {
    return;
  }
  const data = donnees as SignInData;
  const { User, Global } = storage;
  const formerCustomer = User.getItem('idStat');
  const isNewCustomer = Boolean(data.id_stat) && data.id_stat !== formerCustomer;
  if (isNewCustomer && formerCustomer) {
    forgetFormerCustomer();
  }

  // Together: should the program end while the phone stores the biometric token, the device must know whose this is.
  if (isNewCustomer) {
    User.setItem('idStat', data.id_stat);
    Global.setItem('shouldEnrollUsersPush', true);
  }
  if (data.jeton) {
    User.setItem('authToken', data.jeton);
  }
  // The biometric token is kept under this identifier, which must therefore be there first.
  if (!User.getItem('idProfileBio') && !User.getItem('tokenBioMetaData')) {
    User.setItem('idProfileBio', uuidv4());
  }
  if (data.bio) {
    void EctLogger.info(`PriAuthSasDataResponseInterceptor saveTokenBioDatas : status=${data.bio.status}`);
    const owner = User.getItem('idProfileBio');
    await BiometricApi.saveTokenBioDatas(data.bio);
    if (owner !== User.getItem('idProfileBio')) {
      // While the phone stored the token, somebody else has taken the customer's place.
      return;
    }
  }
  if (data.code_etoile && User.getItem('rememberMe', false)) {
    User.setItem('codeEtoile', data.code_etoile);
  }
  if (data.droits?.length) {
    User.setRights(data.droits);
  }
  if (data.profil_tiers && Object.keys(data.profil_tiers).length > 0) {
    User.setItem('isEpiEnrolledInThisDevice', data.profil_tiers[ProfileTier.EPI_ENROLLED] === 'true');
    User.setItem('isWeroEnrolledInThisDevice', data.profil_tiers[ProfileTier.WERO_ENROLLED] === 'true');
    User.setProfilTiers(data.profil_tiers);
  }
  for (const member of Object.keys(storedAs) as (keyof typeof storedAs)[]) {
    User.setItem(storedAs[member], data[member] || undefined);
  }
};
