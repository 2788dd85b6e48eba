import { useRoute } from '@react-navigation/native';
import { Either, type ServerAnswer } from '@zq/core';
import { useEffect, useRef } from 'react';
import type { BiometricAuthenticationParameters } from '../tasks/biometricAuthenticationTask';
import { CancelBiometricAuthError } from './errors';

type Reactions = {
  /** Keeps the procedure open while the sign-in runs, even if a further step takes the screen's place. */
  run: (signIn: () => Promise<void>) => Promise<void>;
  onSuccess: (answer: ServerAnswer) => void | Promise<void>;
  onFailure: (error: Error) => void;
  onCancel: () => void;
};

/** Signs in as soon as the screen shows, through the function that the running procedure handed to it. */
export const useBioAuthentication = (reactions: Reactions): void => {
  const { performAuthentication } = (useRoute().params ?? {}) as Partial<BiometricAuthenticationParameters>;
  const latest = useRef(reactions);
  latest.current = reactions;

  useEffect(() => {
    const signIn = async () => {
      const outcome = await performAuthentication?.().catch((error: Error) => Either.left(error));
      const { onSuccess, onFailure, onCancel } = latest.current;
      if (outcome) {
        await Either.fold(
          outcome,
          (error: Error) => (error instanceof CancelBiometricAuthError ? onCancel() : onFailure(error)),
          onSuccess,
        );
      }
    };
    void latest.current.run(signIn);
  }, [performAuthentication]);
};
