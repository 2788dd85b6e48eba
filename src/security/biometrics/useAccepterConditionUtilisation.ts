import { showErrorModal } from '@zq/components';
import {
  Either,
  ReactNavigationHelper,
  formatDateFr,
  createSessionCheck,
  storage,
  tuple,
  useSDKContext,
  type ServerAnswer,
} from '@zq/core';
import { OobSDKWrapper } from '@zq/oob-sdk';
import { useMemo } from 'react';
import { BiometricApi } from '@/security/authentication/biometric/BiometricApi';
import { useSignature } from '@/security/signature/useSignature';
import { BiometricRoutes } from '@/shared/navigation/packageRoutes';
import { useTask } from '@/shared/presence/useTask';
import { buildPdcSign, buildPdcTrans, type ConsentProof, type ConsentQuery } from './consentProof';
import { handleNeverShowBiometricActivationModal } from './invitationAnswers';
import { useBiometricType } from './useBiometricType';

/**
 * Returns `[accept, isAccepting]`. `accept` has the customer sign their consent, and then turns
 * on sign-in by biometrics.
 */
export const useAccepterConditionUtilisation = () => {
  const { serviceBuilder } = useSDKContext();
  const [prepare, prove] = useMemo(
    () => tuple(buildPdcTrans(serviceBuilder), buildPdcSign(serviceBuilder)),
    [serviceBuilder],
  );
  const { sendSigned } = useSignature();
  const [{ type }] = useBiometricType();

  return useTask(async () => {
    const isCustomerThere = createSessionCheck();
    const explainFailure = (outcome?: Either<Error, unknown>) => {
      if (isCustomerThere(outcome) && isInSettings()) {
        showErrorModal({
          uniqueID: 'BIO_useAccepterConditionUtilisation',
          message: 'Service momentanément indisponible',
        });
      }
    };

    const outcome = await sendSigned({
      request: async () => {
        const consent = await describeConsent(type);
        const answer = await prepare(consent);
        if (Either.isLeft(answer)) {
          explainFailure(answer);
          return undefined;
        }
        const { sign_level, b64_jeton_transaction } = answer.right.donnees;
        return Either.right({ action_level: sign_level, b64_jeton_transaction, consent });
      },
      send: (signed, { consent }) => prove({ ...signed, ...consent }),
    });
    if (!outcome) {
      // The customer did not want to sign, or knows why they could not.
      return;
    }
    if (Either.isLeft(outcome) || !(await keepProof(outcome.right, isCustomerThere))) {
      explainFailure();
    } else if (isInSettings()) {
      ReactNavigationHelper.navigate(BiometricRoutes.BIOMETRIC_ACTIVATION_SUCCESS);
    }
  });
};

const describeConsent = async (method: string): Promise<ConsentQuery> => {
  const bio_hash_database = await BiometricApi.getBioHashDatabase();
  return {
    oob_terminal: await OobSDKWrapper.getNomTerminal(),
    bio_method_str: method,
    enrolment_date: formatDateFr(new Date()),
    bio_hash_database,
  };
};

/**
 * Stores the proof of the consent and the token that came with it. Returns false if one of them is missing,
 * or if the session has ended meanwhile.
 */
const keepProof = async (
  { donnees }: ServerAnswer<ConsentProof | null>,
  isCustomerThere: () => boolean,
): Promise<boolean> => {
  const { pdc, bio } = donnees ?? {};
  if (pdc?.status !== 'ok' || !pdc.token || !bio || !isCustomerThere()) {
    return false;
  }
  if (!(await BiometricApi.saveTokenBioDatas(bio)) || !isCustomerThere()) {
    return false;
  }
  storage.User.setItem('jetonPDC', pdc.token);
  handleNeverShowBiometricActivationModal();
  return true;
};

const settings: ReadonlySet<string | undefined> = new Set(Object.values(BiometricRoutes));

/**
 * True while one of the screens for biometrics is in front. Elsewhere nothing shows, and the customer sees
 * the outcome at their next visit.
 */
const isInSettings = () => settings.has(ReactNavigationHelper.getCurrentRoute()?.name);
