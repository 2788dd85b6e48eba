import { useFocusEffect } from '@react-navigation/native';
import { RequestServiceBase } from '@zq/core';
import {
  ErrorCode,
  OobSDKWrapper,
  OobSdkReturnCode,
  registerForOobPushNotification,
  type OobEnrollmentStore,
} from '@zq/oob-sdk';
import { crashlytics } from '@zq/platform';
import { useCallback, useEffect, useRef, useState } from 'react';
import { OobScreens } from '@/shared/navigation/packageRoutes';
import { useStores } from '@/shared/store/access';
import { useErrorModal } from '../useErrorModal';
import { answerOf } from '../useSdkAnswer';
import { startOver } from './startOver';

const POLLING_INTERVAL_MS = 700;
const MOST_POLLS = 60;
/** Milliseconds for which the customer sees the full bar before the result replaces it. */
const FULL_BAR_MS = 300;

/** Activates the phone. Returns `[isDone, percentage]`. */
export const useActivationStatus = () => {
  const { oobEnrollment } = useStores();
  const showError = useErrorModal();
  const isActivated = useRef(false);
  const [percentage, setPercentage] = useState(0);
  const [done, setDone] = useState(false);

  useFocusEffect(
    useCallback(() => {
      void answerOf(OobSDKWrapper.activate()).then(({ sdkReturnCode }) => {
        isActivated.current = sdkReturnCode === OobSdkReturnCode.OK;
      });
    }, []),
  );

  useEffect(() => {
    let polls = 0;
    let isOver = false;
    let isRegistering = false;
    let fullBar: ReturnType<typeof setTimeout> | undefined;

    const end = () => {
      isOver = true;
      clearInterval(timer);
    };

    /**
     * Stops polling and shows the error. Closing the message deactivates the phone, so a late answer must
     * not report it as active.
     */
    const fail = (errorCode: string) => {
      end();
      showError({ errorCode, onUserClose: () => void startOver(OobScreens.ACTIVATION_ERROR_MODAL) });
    };

    const poll = async () => {
      polls++;
      if (polls > MOST_POLLS) {
        fail(ErrorCode.OOB_ENROLEMENT_TIMEOUT);
        return;
      }
      const progress = isActivated.current ? await readProgress(oobEnrollment) : NOTHING;
      if (isOver || isRegistering) {
        return;
      }
      if (typeof progress === 'string') {
        fail(progress);
        return;
      }
      if (progress.isInstalled) {
        isRegistering = true;
        await register(oobEnrollment);
        if (isOver) {
          return;
        }
      }
      setPercentage(progress.percentage);
      if (progress.percentage >= 100) {
        end();
        // The SDK has activated the phone at the bank, and the transport can't know of it. Without this call,
        // a failure of an earlier request would look like a failure of the activation.
        RequestServiceBase.silenceEarlierReads();
        fullBar = setTimeout(() => setDone(true), FULL_BAR_MS);
      }
    };

    const timer = setInterval(() => void poll(), POLLING_INTERVAL_MS);
    return () => {
      end();
      clearTimeout(fullBar);
    };
  }, [oobEnrollment, showError]);

  return [done, percentage] as const;
};

type Progress = {
  percentage: number;
  /** True once the bank can get to know the name of the phone. */
  isInstalled: boolean;
};

const NOTHING: Progress = { percentage: 0, isInstalled: false };

/** Returns the progress, or the code of an error that ends the activation. */
const readProgress = async ({ idSSE, terminalName }: OobEnrollmentStore): Promise<Progress | string> => {
  const { sdkReturnCode, sdkDataResponseList } = await answerOf(OobSDKWrapper.getStatusActivation());
  const progress = sdkDataResponseList?.[0]?.value;
  if (progress === undefined || !idSSE || !terminalName) {
    return sdkReturnCode;
  }
  const percentage = IN_PROGRESS.includes(sdkReturnCode) ? Number.parseInt(progress, 10) || 0 : 0;
  return { percentage, isInstalled: percentage === 100 && sdkReturnCode === OobSdkReturnCode.OK };
};

/**
 * Tells the bank the name of the phone, and where to send its pushes. A failure doesn't end the activation,
 * because the phone already approves operations.
 */
const register = async ({ idSSE, terminalName }: OobEnrollmentStore) => {
  await answerOf(OobSDKWrapper.updateSSEInfo(terminalName, idSSE));
  await registerForOobPushNotification({ customLogTag: 'getActivationStatus' }).catch((error: unknown) =>
    crashlytics.recordError(error, 'useActivationStatus#register'),
  );
};

const IN_PROGRESS: string[] = [
  OobSdkReturnCode.OK,
  OobSdkReturnCode.DOWNLOAD_CONF_SDK_IN_PROGRESS,
  OobSdkReturnCode.INSTALLATION_CONF_IN_PROGRESS,
];
