import { useRoute } from '@react-navigation/native';
import { usePerformAuthentication } from '@zq/authentication';
import type { ServerAnswer } from '@zq/core';
import { useLatest } from '@zq/platform';
import { useEffect } from 'react';
import type { BiometricAuthenticationParameters } from '../tasks/biometricAuthenticationTask';
import { CancelBiometricAuthError } from './errors';

type Reactions = {
  /** Keeps the procedure open while the sign-in runs, even if a further step replaces the screen. */
  run: (signIn: () => Promise<void>) => Promise<void>;
  onSuccess: (answer: ServerAnswer) => void | Promise<void>;
  onFailure: (error: Error) => void;
  onCancel: () => void;
};

/** Signs in as soon as the screen shows. */
export const useBioAuthentication = ({ run, onSuccess, onFailure, onCancel }: Reactions): void => {
  const { performAuthentication } = (useRoute().params ?? {}) as Partial<BiometricAuthenticationParameters>;
  const signIn = usePerformAuthentication(onSuccess, (error) =>
    error instanceof CancelBiometricAuthError ? onCancel() : onFailure(error),
  );
  const start = useLatest(() => void run(signIn));

  useEffect(() => start.current(), [performAuthentication, start]);
};
