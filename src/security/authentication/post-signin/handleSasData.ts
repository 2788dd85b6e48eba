import { EctLogger } from '@zq/authentication';
import { Either, ProfileTier, isConsumedError, storage, type ServerAnswer } from '@zq/core';
import { uuidv4 } from '@zq/platform';
import { forgetNewcomer, noteNewcomer } from '@/shared/session/session';
import { BiometricApi, type BiometricTokenBlock } from '../biometric/BiometricApi';
import { forgetFormerCustomer } from './forgetFormerCustomer';

/** Data about the customer in the answer to a sign-in. The bank can leave out any field. */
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

/** Fields that are stored unchanged, with the names of their stored values. */
const storedAs = {
  date_dern_con: 'dateDernCon',
  canal_dern_con: 'canalDernCon',
  clesession: 'cleSession',
  id_cle: 'idCle',
  id_reg_brand: 'id_reg_brand',
} as const;

/** Data that the sign-in by secret code under way has received so far. */
let brought: SignInData | undefined;

/**
 * True if the bank has named the customer who is signing in by secret code. At other times, the last customer
 * counts.
 */
export const isCustomerNamed = (): boolean =>
  Boolean(brought ? brought.id_stat : storage.User.getItem('idStat'));

/** Stores the data of a sign-in, for the next sign-in, the screens and the bank's pages. */
export const handleSasData = async ({ donnees }: ServerAnswer): Promise<void> => {
  if (typeof donnees !== 'object' || donnees === null) {
    return;
  }
  storage.User.storage.closeIfRefused?.();
  if (!brought) {
    await keepForCustomer(donnees);
  } else if (brought.id_stat) {
    await keep(donnees);
  } else {
    const data: SignInData = Object.assign(brought, donnees);
    if (data.id_stat) {
      await keepForCustomer(data);
    } else if (!storage.User.getItem('authToken')) {
      // The bank may name the customer only after a further step. Until then, the data can belong to anybody.
      // Only a first device token is stored, because an approval on this phone needs one.
      storage.User.setItem('authToken', data.jeton);
    }
  }
};

/** Stores the data after removing that of the former customer, if the bank names another one. */
const keepForCustomer = async (data: SignInData): Promise<void> => {
  if (data.id_stat) {
    forgetNewcomer();
    if (isSomebodyElse(data)) {
      forgetFormerCustomer();
    }
  }
  await keep(data);
};

/**
 * Runs a sign-in by secret code, with which any customer can sign in on this device. If none of the
 * bank's answers names the customer, they count as another one. Otherwise they could see the pages
 * of the former customer. `isRemembered` is true for a customer who has typed no number: the bank
 * recognises them by the stored device token, so they are the former customer.
 */
export const signInAnybody = async <Outcome extends Either<Error, ServerAnswer>>(
  signIn: () => Promise<Outcome>,
  isRemembered = false,
): Promise<Outcome> => {
  const { User } = storage;
  // During another sign-in, the stored token can already be the next customer's.
  const isFormerCustomer = isRemembered && !brought;
  const data: SignInData = {};
  brought = data;
  noteNewcomer();
  const outcome = await signIn();
  if (brought === data) {
    brought = undefined;
    if (Either.isLeft(outcome) && isRefusal(outcome.left)) {
      forgetNewcomer();
    }
  }
  if (Either.isRight(outcome) && !data.id_stat) {
    if (!isFormerCustomer) {
      forgetFormerCustomer();
      User.removeItem('idStat');
    }
    await keep(data);
  } else if (!data.id_stat && data.jeton && data.jeton === User.getItem('authToken')) {
    // The sign-in has failed, so the first device token is deleted again.
    User.removeItem('authToken');
  }
  return outcome;
};

/**
 * True if the bank has refused the code. An error with a cause has stopped the sign-in after that, for example
 * because this phone has none of the procedures for a further step.
 */
const isRefusal = (error: Error): boolean => !isConsumedError(error) && error.cause === undefined;

/**
 * Returns true if the data belongs to another customer than the former one. If the bank never named the
 * former customer, their device token decides.
 */
const isSomebodyElse = ({ id_stat, jeton }: SignInData): boolean => {
  const formerCustomer = storage.User.getItem('idStat');
  const formerToken = brought && storage.User.getItem('authToken');
  return formerCustomer ? formerCustomer !== id_stat : Boolean(formerToken) && formerToken !== jeton;
};

const keep = async (data: SignInData): Promise<void> => {
  const { User, Global } = storage;
  // The customer and their device token are stored together, before the biometric token, which takes time. If
  // the program ends meanwhile, the device must still know whose data it has.
  if (data.id_stat && data.id_stat !== User.getItem('idStat')) {
    User.setItem('idStat', data.id_stat);
    Global.setItem('shouldEnrollUsersPush', true);
  }
  if (data.jeton) {
    User.setItem('authToken', data.jeton);
  }
  // The biometric token is stored under this identifier, so the identifier must exist first.
  if (!User.getItem('idProfileBio') && !User.getItem('tokenBioMetaData')) {
    User.setItem('idProfileBio', uuidv4());
  }
  if (data.bio) {
    void EctLogger.info(`PriAuthSasDataResponseInterceptor saveTokenBioDatas : status=${data.bio.status}`);
    const owner = User.getItem('idProfileBio');
    await BiometricApi.saveTokenBioDatas(data.bio);
    if (owner !== User.getItem('idProfileBio')) {
      // Another customer has taken over while the phone stored the token.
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
