import { useFocusEffect } from '@react-navigation/native';
import { showErrorModal } from '@zq/components';
import { Either } from '@zq/core';
import { useCallback, useRef, useState } from 'react';
import { Vibration } from 'react-native';
import type { ScannedCode } from '../services/records';
import { weroDecodeQrCodeService } from '../services/services';
import { useIsAtStep } from '../useIsAtStep';

type Reading = {
  /** The newest question, until its answer has been dealt with. */
  question: object | null;
  /** The code was understood, and may still lie before the camera. */
  known: string | null;
};

/**
 * [read a text, whether one is being read]. One text at a time; the camera goes on telling what it sees, so what was
 * understood once is not read again before another text, or before the customer comes back.
 */
export const useCodeReader = (onSuccess: (code: ScannedCode) => void) => {
  const isAtStep = useIsAtStep();
  const [isLocked, setIsLocked] = useState(false);
  const reading = useRef<Reading>({ question: null, known: null });

  const release = useCallback(() => {
    reading.current.question = null;
    setIsLocked(false);
  }, []);

  useFocusEffect(
    useCallback(
      () => () => {
        // The question itself may call for a sign-in, which only covers the scanner.
        if (!isAtStep()) {
          release();
          reading.current.known = null;
        }
      },
      [isAtStep, release],
    ),
  );

  const read = async (text: string) => {
    const { current } = reading;
    if (current.question || text === current.known) {
      return;
    }
    const question = {};
    reading.current = { question, known: null };
    setIsLocked(true);
    const outcome = await weroDecodeQrCodeService({ an200_url: text });
    if (reading.current.question !== question || !isAtStep()) {
      return;
    }
    if (Either.isRight(outcome)) {
      reading.current.known = text;
      Vibration.vibrate(100);
      onSuccess(outcome.right.donnees);
      release();
    } else {
      const { message, userFriendlyMessage = message } = outcome.left as Error & {
        userFriendlyMessage?: string;
      };
      showErrorModal({ message: userFriendlyMessage, onPress: release, onDismiss: release });
    }
  };
  return [read, isLocked] as const;
};
