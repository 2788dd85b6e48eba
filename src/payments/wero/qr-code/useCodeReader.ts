import { useFocusEffect } from '@react-navigation/native';
import { AuthenticationQueueManager } from '@zq/authentication';
import { showErrorModal } from '@zq/components';
import { Either, parseHtml, wasHeldBack } from '@zq/core';
import { useCallback, useRef, useState } from 'react';
import { Vibration } from 'react-native';
import { useIsAtStep } from '@/shared/presence/useIsAtStep';
import type { ScannedCode } from '../services/records';
import { weroDecodeQrCodeService } from '../services/services';

type Reading = {
  /** The newest question, until its answer has been dealt with. */
  question: object | null;
  /** The code was dealt with, and may still lie before the camera. */
  known: string | null;
  /** Forgets it once the camera has not seen it for a while. */
  forgetting?: ReturnType<typeof setTimeout>;
};

const GONE_AFTER_MS = 2000;

/**
 * [read a text, whether one is being read]. One text at a time; the camera goes on telling what it sees, so what was
 * understood once, or given up with a sign-in, is not read again before it is taken away, or before the customer comes
 * back.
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
    if (current.question) {
      return;
    }
    clearTimeout(current.forgetting);
    if (text === current.known) {
      current.forgetting = setTimeout(() => {
        current.known = null;
      }, GONE_AFTER_MS);
      return;
    }
    const question = {};
    reading.current = { question, known: null };
    setIsLocked(true);
    // To hold a code before the camera asks for it, as a press does.
    AuthenticationQueueManager.noteAct();
    const outcome = await weroDecodeQrCodeService({ an200_url: text });
    if (reading.current.question !== question || !isAtStep()) {
      return;
    }
    if (Either.isRight(outcome)) {
      reading.current.known = text;
      Vibration.vibrate(100);
      onSuccess(outcome.right.donnees);
      release();
    } else if (wasHeldBack(outcome.left)) {
      reading.current.known = text;
      release();
    } else {
      const { message, userFriendlyMessage = message } = outcome.left as Error & {
        userFriendlyMessage?: string;
      };
      showErrorModal({ message: parseHtml(userFriendlyMessage).text, onPress: release, onDismiss: release });
    }
  };
  return [read, isLocked] as const;
};
