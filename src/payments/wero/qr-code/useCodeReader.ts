import { useFocusEffect } from '@react-navigation/native';
import { AuthenticationQueueManager } from '@zq/authentication';
import { showErrorModal } from '@zq/components';
import { Either, parseHtml, isSignInMissing, userFriendlyMessageOf } from '@zq/core';
import { useCallback, useRef, useState } from 'react';
import { Vibration } from 'react-native';
import { useIsAtStep } from '@/shared/presence/useIsAtStep';
import type { ScannedCode } from '../services/records';
import { weroDecodeQrCodeService } from '../services/services';

type Reading = {
  /** Identifies the code that is being decoded. Null once its answer was handled. */
  question: object | null;
  /** Text of a code that was handled. The camera may still see it. */
  known: string | null;
  /** Clears `known` once the camera hasn't seen the code for a while. */
  forgetting?: ReturnType<typeof setTimeout>;
};

const GONE_AFTER_MS = 2000;

/**
 * Returns `[read, isLocked]`. The camera calls `read` again and again while it sees a code. So `read` ignores
 * a code that was decoded, or for which the customer gave up the sign-in. This lasts until the code has left
 * the picture or the customer comes back to the scanner. `isLocked` is true while a code is decoded, or while
 * its error is shown.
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
        // If the request has opened a sign-in over the scanner, the customer hasn't left.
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
    // Holding a code in front of the camera counts as a press, so the request may open a sign-in.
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
    } else if (isSignInMissing(outcome.left)) {
      reading.current.known = text;
      release();
    } else {
      const message = userFriendlyMessageOf(outcome.left) ?? outcome.left.message;
      showErrorModal({ message: parseHtml(message).text, onPress: release, onDismiss: release });
    }
  };
  return [read, isLocked] as const;
};
