import { EctLogger } from '@zq/authentication';
import { Either, ProfileTier, storage, type ServerAnswer } from '@zq/core';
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

/** What the sign-in by secret code that is under way has brought so far. */
let brought: SignInData | undefined;

/** True if the bank has named the customer who signs in or who signed in last. */
export const isCustomerNamed = (): boolean =>
  Boolean(brought ? brought.id_stat : storage.User.getItem('idStat'));

/** Keeps what a sign-in brought, for the next sign-in, the screens and the bank's pages. */
export const handleSasData = async ({ donnees }: ServerAnswer): Promise<void> => {
  if (typeof donnees !== 'object' || donnees === null) {
    return;
  }
  if (brought?.id_stat) {
    await keep(donnees);
    return;
  }
  const data: SignInData = Object.assign(brought ?? {}, donnees);
  if (brought && !data.id_stat) {
    // The bank can name the customer only after a further step. Until then the data may be anybody's. An approval on this
    // phone needs a device token, even if it is the first one.
    if (!storage.User.getItem('authToken')) {
      storage.User.setItem('authToken', data.jeton);
    }
    return;
  }
  if (data.id_stat && isSomebodyElse(data)) {
    forgetFormerCustomer();
  }
  await keep(data);
};

/**
 * Signs in by secret code, with which anybody can come. A customer whom none of the bank's answers names counts as
 * somebody else: the pages of the customer before them would otherwise stay open.
 */
export const signInAnybody = async <Outcome extends Either<Error, ServerAnswer>>(
  signIn: () => Promise<Outcome>,
): Promise<Outcome> => {
  const { User } = storage;
  const data: SignInData = {};
  brought = data;
  const outcome = await signIn();
  if (brought === data) {
    brought = undefined;
  }
  if (Either.isRight(outcome) && !data.id_stat) {
    forgetFormerCustomer();
    User.removeItem('idStat');
    await keep(data);
  } else if (!data.id_stat && data.jeton && data.jeton === User.getItem('authToken')) {
    // Nobody has signed in after all.
    User.removeItem('authToken');
  }
  return outcome;
};

/** Without a name, a device token from before this sign-in is that of a customer whom the bank did not name. */
const isSomebodyElse = ({ id_stat, jeton }: SignInData): boolean => {
  const formerCustomer = storage.User.getItem('idStat');
  const formerToken = brought && storage.User.getItem('authToken');
  return formerCustomer ? formerCustomer !== id_stat : Boolean(formerToken) && formerToken !== jeton;
};

const keep = async (data: SignInData): Promise<void> => {
  const { User, Global } = storage;
  // Together: should the program end while the phone stores the biometric token, the device must know whose this is.
  if (data.id_stat && data.id_stat !== User.getItem('idStat')) {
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
