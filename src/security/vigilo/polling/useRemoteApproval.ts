import { useFocusEffect } from '@react-navigation/native';
import { Either, ReactNavigationHelper, useIsMountedRef, useSingleRun } from '@zq/core';
import { ErrorCode } from '@zq/oob-sdk';
import { useLatest } from '@zq/platform';
import { useCallback, useEffect, useRef, useState } from 'react';
import { OobRoutes } from '@/shared/navigation/packageRoutes';
import { Routes, type ScreenProps } from '@/shared/navigation/routes';
import { leaveScreen } from '../ownScreen';
import { useErrorModal } from '../useErrorModal';
import { TransactionStatus, buildOOBAbortSign, buildOOBPolling } from './services';

export type PollingRoute = ScreenProps<'OOBSDK/POOLING_TRANSACTION'>['route'];

const PAUSE_MS = 5000;

/** Follows an approval on the customer's phone, and takes the request back when they leave this screen. */
export const useRemoteApproval = ({ key, params = {} }: PollingRoute) => {
  const { transactionId = '', zqSiteBaseUrl = '', onTransactionApproved, onTransactionRefused } = params;
  const [{ poll, abortSign }] = useState(() => ({
    poll: buildOOBPolling(zqSiteBaseUrl),
    abortSign: buildOOBAbortSign(zqSiteBaseUrl),
  }));
  /** Status on screen. Only the polling below changes it. */
  const [status, setStatus] = useState<TransactionStatus>(TransactionStatus.IN_PROGRESS);
  const showError = useErrorModal();
  const isMounted = useIsMountedRef();

  const goBack = () => leaveScreen(key);
  const goHome = () => {
    const { name, params: place } = params.homeNavigationPayload ?? { name: Routes.MainAppSection };
    ReactNavigationHelper.navigate(name, place);
  };

  /**
   * While it is "open", the customer may have approved on the phone since the bank's last answer. It ends if
   * the customer cancels here, or if the bank reports an end.
   */
  const approval = useRef<'open' | 'ended' | 'approved'>('open');
  const noteEnd = () => {
    // An approval can't be taken back, so it wins over a later "Annuler".
    if (approval.current === 'open') {
      approval.current = 'ended';
    }
  };
  /** Number of requests under way that take the approval back. */
  const aborts = useRef(0);

  /** The caller that opened the screen gets only the first outcome. */
  const isAnswered = useRef(false);
  const answer = (tell: () => void) => {
    if (!isAnswered.current) {
      isAnswered.current = true;
      tell();
    }
  };

  /** Leads on without an approval. `isRefused` is false if it wasn't possible. */
  const end = (isRefused: boolean) => {
    if (onTransactionRefused) {
      answer(() => onTransactionRefused(isRefused));
      goBack();
    } else {
      goHome();
    }
  };
  const explainFailure = () => showError({ errorCode: ErrorCode.OTHERS, onUserClose: () => end(false) });

  const approve = () => {
    approval.current = 'approved';
    if (!onTransactionApproved) {
      isAnswered.current = true;
      ReactNavigationHelper.navigate(OobRoutes.POOLING_TRANSACTION_SUCCESS);
      return;
    }
    answer(() => {
      if (onTransactionApproved()) {
        goBack();
      }
    });
  };

  useEffect(() => {
    let pause: ReturnType<typeof setTimeout> | undefined;
    let isOver = false;
    const ask = async () => {
      const reply = await poll(transactionId);
      if (isOver || Either.isLeft(reply)) {
        return;
      }
      const { transaction_status: reached, unavailibility_reason: reason } = reply.right.donnees ?? {};
      if (reason) {
        explainFailure();
      }
      if (reached !== TransactionStatus.IN_PROGRESS) {
        noteEnd();
      }
      switch (reached) {
        case TransactionStatus.IN_PROGRESS:
          pause = setTimeout(() => void ask(), PAUSE_MS);
          break;
        case TransactionStatus.AVAILABLE:
          approve();
          setStatus(reached);
          break;
        case TransactionStatus.ABORTED:
          setStatus(reached);
          break;
        case TransactionStatus.REJECTED:
          setStatus(reached);
          goBack();
          break;
        default:
          end(false);
      }
    };
    void ask();
    return () => {
      isOver = true;
      clearTimeout(pause);
    };
    // oxlint-disable-next-line react/exhaustive-deps -- from the opening of the screen to its end
  }, []);

  /**
   * Tells the caller that the customer has left, unless a request to take the approval back is still under
   * way. It can bring another outcome, and calls this function at its end.
   */
  const giveUpWhenGone = () => {
    if (!isMounted.current && aborts.current === 0) {
      answer(() => params.onBackPress?.());
    }
  };

  /** Asks the bank once more, because the customer may have approved on the phone since the last answer. */
  const wasApproved = async () => {
    const reply = await poll(transactionId);
    return Either.isRight(reply) && reply.right.donnees?.transaction_status === TransactionStatus.AVAILABLE;
  };

  const abort = async () => {
    aborts.current++;
    const reply = await abortSign(transactionId);
    const isOpen = Either.isRight(reply) && !isAnswered.current && approval.current === 'open';
    if (isOpen && (await wasApproved()) && approval.current !== 'approved') {
      approve();
    }
    aborts.current--;
    if (approval.current === 'approved') {
      // The caller already knows of it.
      return;
    }
    if (Either.isRight(reply) && !reply.right.donnees?.unavailibility_reason) {
      end(true);
      return;
    }
    if (Either.isRight(reply)) {
      explainFailure();
    }
    giveUpWhenGone();
  };

  const [cancel, isAborting] = useSingleRun(async () => {
    noteEnd();
    await abort();
  });

  const latest = useLatest({ abort, giveUpWhenGone });
  useFocusEffect(useCallback(() => () => void latest.current.abort(), [latest]));
  useEffect(() => () => latest.current.giveUpWhenGone(), [latest]);

  return { status, isAborting, cancel, goBack, goHome };
};
