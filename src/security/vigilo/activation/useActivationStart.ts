/*
 * Turns the state of `useInitActivation` into navigation or an error message, and hands the page
 * the props to start and to leave. Results are handled in a focus effect, so one that arrives
 * while another screen is in front waits until this page is focused again.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useAnalyticsContext } from '@zq/analytics';
import { useModalContext } from '@zq/components';
import { RemoteData } from '@zq/core';
import { useCallback, useRef } from 'react';
import { handleNavigationBackPress } from '@/shared/navigation/header';
import { OobRoutes } from '@/shared/navigation/packageRoutes';
import type { ScreenProps } from '@/shared/navigation/routes';
import { replaceScreen } from '../ownScreen';
import { useErrorModal } from '../useErrorModal';
import { toErrorCode, useInitActivation } from './useInitActivation';

/**
 * Returns what `ActivationScreen` needs to start an activation. A successful start opens the presentation of
 * the steps, and a failed one shows an error. If the phone turns out to be active, the page starts again.
 */
export const useActivationStart = ({ route, navigation }: ScreenProps<'OOBSDK/ENTRY'>) => {
  // The current params go along, so the callbacks for the outcome survive the replacement.
  const [state, run] = useInitActivation(() => replaceScreen(route.key, OobRoutes.ENTRY, route.params ?? {}));
  const { trackClick } = useAnalyticsContext();
  const { closeModal } = useModalContext();
  const showError = useErrorModal();
  const { onOobEnrollmentSuccess, onOobEnrollmentFailure } = route.params ?? {};

  // Last state already acted upon, starting with the one of the first render, which therefore
  // triggers nothing.
  const handled = useRef(state);
  useFocusEffect(
    useCallback(() => {
      // The effect also runs whenever the page regains focus. Without this check, a customer
      // coming back from the tutorial would be sent there again by the same success.
      if (handled.current === state) {
        return;
      }
      // A pending state is recorded too, although it leads to no action; its result is a new value
      // and passes the check.
      handled.current = state;
      if (RemoteData.isSuccess(state)) {
        // The callbacks travel with the customer, since it is `ActivationStepsScreen` that finally
        // calls them.
        navigation.navigate(OobRoutes.TUTORIAL, {
          mode: 'activation',
          onOobEnrollmentSuccess,
          onOobEnrollmentFailure,
        });
        trackClick.oobActiver();
        closeModal();
      } else if (RemoteData.isFailure(state)) {
        showError({
          errorCode: toErrorCode(state.error),
          onUserClose: handleNavigationBackPress(navigation),
        });
      }
    }, [
      closeModal,
      navigation,
      onOobEnrollmentFailure,
      onOobEnrollmentSuccess,
      showError,
      state,
      trackClick,
    ]),
  );

  return {
    isStarting: RemoteData.isPending(state),
    onStart: run,
    onLeave: handleNavigationBackPress(navigation),
  };
};
