import {
  ConsumedError,
  ENV,
  Either,
  NetworkError,
  ServiceBuilder,
  TechnicalError,
  createSessionCheck,
  storage,
  type ServerAnswer,
  type ServerFailure,
} from '@zq/core';
import { ZQDeviceInfo, crashlytics } from '@zq/platform';
import { BiometricApi, type BiometricTokenBlock } from '@/security/authentication/biometric/BiometricApi';
import { ChangementIncertain, findChangeRefusal } from './refusals';

type Query = {
  /**
   * Codes of the pressed keys, joined by commas. `cryptocvcs` names the keypad on which both codes were
   * typed.
   */
  codsec_old: string;
  codsec_new: string;
  cryptocvcs: string;
  vk_op: 'chcode';
  dpe: string;
  ktoken_pdc?: string;
  bio_hash_database?: string;
};

export type ChangeAnswer = ServerAnswer<{ jeton?: string | null; bio?: BiometricTokenBlock | null } | null>;

export const ChangeCodeSecretService = {
  /** Changes the code and stores the new device token, unless the session has ended meanwhile. */
  changeCodeSecret: async (
    oldSecCode: string,
    newSecCode: string,
    vcsCrypo: string,
  ): Promise<Either<Error, ChangeAnswer>> => {
    const isCustomerThere = createSessionCheck();
    const bioHashDatabase = await readBioHashDatabase();
    if (!isCustomerThere()) {
      return Either.left(new ConsumedError(new TechnicalError()));
    }
    const outcome = await buildService()({
      codsec_old: oldSecCode,
      codsec_new: newSecCode,
      cryptocvcs: vcsCrypo,
      vk_op: 'chcode',
      dpe: ZQDeviceInfo.DEVICE_ID,
      ktoken_pdc: storage.User.getItem('jetonPDC') || undefined,
      bio_hash_database: bioHashDatabase || undefined,
    });
    if (Either.isRight(outcome) && isCustomerThere()) {
      await keep(outcome.right);
    }
    return outcome;
  },
};

/** Creates the service for each change, because a demo customer's sign-in changes the site. */
const buildService = () =>
  new ServiceBuilder(ENV.zqSiteBaseUrl).build<Query, ChangeAnswer>(
    { method: 'POST', endpoint: '/sec/vk/chgcode.json' },
    toError,
  );

const toError = (failure?: ServerFailure) =>
  findChangeRefusal(failure?.commun?.raison) ??
  new ChangementIncertain(failure ? new TechnicalError() : new NetworkError());

/** Returns undefined if the value can't be read, because the code can be changed without it. */
const readBioHashDatabase = async () => {
  try {
    return await BiometricApi.getBioHashDatabase();
  } catch (error) {
    crashlytics.recordError(error, 'ChangeCodeSecretService#readBioHashDatabase');
    return undefined;
  }
};

const keep = async ({ donnees }: ChangeAnswer) => {
  const { jeton, bio } = donnees ?? {};
  if (jeton) {
    storage.User.setItem('authToken', jeton);
  }
  if (bio) {
    await BiometricApi.saveTokenBioDatas(bio);
  }
};
