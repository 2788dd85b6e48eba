import { CommonActions } from '@react-navigation/native';
import { AuthNavigationHelper, AuthenticationQueueManager } from '@zq/authentication';
import { Modal } from '@zq/components';
import { ReactNavigationHelper, SessionManager, appStateHolder } from '@zq/core';
import { sessionReplay } from '@zq/platform';
import { Routes } from '@/shared/navigation/routes';
import { handleExpiredSession, untilSessionEnded } from '@/shared/session/handleExpiredSession';

/**
 * Before a navigation that comes from outside: nothing of an expired session, an open sign-in or a dialog of the former
 * screen may lie around it. The navigation waits for the end of that session.
 */
export const beginArrival = (): Promise<void> => {
  Modal.closeAll();
  AuthenticationQueueManager.noteAct();
  appStateHolder.setNavigationMayPendingOnStart(true);
  if (SessionManager.hasLastBackgroundTimeExpired()) {
    handleExpiredSession();
    startAnew();
  } else if (AuthNavigationHelper.isOpen()) {
    // The place may need a sign-in of its own, which would wait for this one without end.
    AuthNavigationHelper.reset();
    AuthenticationQueueManager.clearRecovery();
  }
  return untilSessionEnded();
};

/** Leaves only the entry screen, which decides where the customer lands. */
export const startAnew = (params?: object): void =>
  ReactNavigationHelper.dispatch(
    CommonActions.reset({ index: 0, routes: [{ name: Routes.AppEntryLoading, params }] }),
  );

/** Some links are for that service alone. Its failures never stop a link. */
export const showToSessionReplay = (link: string, onFailure: (error: Error) => void = () => {}): void => {
  try {
    sessionReplay.handleLink(link);
  } catch (error) {
    if (error instanceof Error) {
      onFailure(error);
    }
  }
};
