import {
  Either,
  ReactNavigationHelper,
  formatDateFr,
  rememberCustomer,
  storage,
  tuple,
  useSDKContext,
  wasHeldBack,
  type ServerAnswer,
} from '@zq/core';
import { OobSDKWrapper } from '@zq/oob-sdk';
import { useMemo, useRef, useState } from 'react';
import { BiometricApi } from '@/security/authentication/biometric/BiometricApi';
import { useSignature } from '@/security/signature/useSignature';
import { BiometricRoutes } from '@/shared/navigation/packageRoutes';
import { buildPdcSign, buildPdcTrans, type ConsentProof, type ConsentQuery } from './consentProof';
import { handleNeverShowBiometricActivationModal } from './invitationAnswers';
import { showBiometricError } from './showBiometricError';
import { useBiometricType } from './useBiometricType';

/** [under way, its setter, have the customer sign that they agree, and turn on sign-in by biometrics]. */
export const useAccepterConditionUtilisation = () => {
  const [loading, setLoading] = useState(false);
  const isRunning = useRef(false);
  const activate = useActivation();

  const acceptConditions = async (): Promise<void> => {
    if (isRunning.current) {
      return;
    }
    isRunning.current = true;
    setLoading(true);
    try {
      await activate();
    } finally {
      isRunning.current = false;
      setLoading(false);
    }
  };

  return tuple(loading, setLoading, acceptConditions);
};

const useActivation = () => {
  const { serviceBuilder } = useSDKContext();
  const [prepare, prove] = useMemo(
    () => tuple(buildPdcTrans(serviceBuilder), buildPdcSign(serviceBuilder)),
    [serviceBuilder],
  );
  const { sendSigned } = useSignature();
  const [{ type }] = useBiometricType();

  return async () => {
    const isStillThere = rememberCustomer();
    const explainFailure = () => {
      if (isStillThere() && isInSettings()) {
        showBiometricError('BIO_useAccepterConditionUtilisation', 'Service momentanément indisponible');
      }
    };

    let consent: ConsentQuery;
    const outcome = await sendSigned({
      request: async () => {
        consent = await describeConsent(type);
        const answer = await prepare(consent);
        if (Either.isLeft(answer)) {
          if (!wasHeldBack(answer.left)) {
            explainFailure();
          }
          return undefined;
        }
        const { sign_level, b64_jeton_transaction } = answer.right.donnees;
        return { action_level: sign_level, b64_jeton_transaction };
      },
      send: (signed) => prove({ ...signed, ...consent }),
    });
    if (!outcome) {
      // The customer did not want to sign, or knows why they could not.
      return;
    }
    if (Either.isLeft(outcome) || !(await keepProof(outcome.right, isStillThere))) {
      explainFailure();
    } else if (isInSettings()) {
      ReactNavigationHelper.navigate(BiometricRoutes.BIOMETRIC_ACTIVATION_SUCCESS);
    }
  };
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

/** The proof is worth nothing without the token that came with it, and neither to whoever took the customer's place. */
const keepProof = async (
  { donnees }: ServerAnswer<ConsentProof | null>,
  isStillThere: () => boolean,
): Promise<boolean> => {
  const { pdc, bio } = donnees ?? {};
  if (pdc?.status !== 'ok' || !pdc.token || !bio || !isStillThere()) {
    return false;
  }
  if (!(await BiometricApi.saveTokenBioDatas(bio)) || !isStillThere()) {
    return false;
  }
  storage.User.setItem('jetonPDC', pdc.token);
  handleNeverShowBiometricActivationModal();
  return true;
};

const settings: ReadonlySet<string | undefined> = new Set(Object.values(BiometricRoutes));

/** Who has left them meanwhile is not called back, and finds at their next visit what came of it. */
const isInSettings = () => settings.has(ReactNavigationHelper.getCurrentRoute()?.name);
