import { CommonActions, StackActions } from '@react-navigation/native';
import {
  AuthenticationQueueManager,
  endOpenSignIn,
  type NavigateWithAuthentication,
} from '@zq/authentication';
import { Modal } from '@zq/components';
import { ReactNavigationHelper, SessionManager, appStateHolder } from '@zq/core';
import { untilProfilesSettled, type Profile } from '@zq/multi-profile';
import { Routes, type RouteName } from '@/shared/navigation/routes';
import { handleExpiredSession, untilSessionEnded } from '@/shared/session/handleExpiredSession';
import { isSomebodyHere } from '@/shared/session/whoIsHere';
import { forgetOldOperations } from './forgetOldOperations';
import { opensForAnybody } from './linkPlaces';
import type { RedirectPayload } from './redirectPayload';
import { returnToApproval } from './returnToApproval';

/*
 * Links, shortcuts, notifications, the phone's search, adverts and pages of the bank lead to a place by one way. It
 * answers four questions, in this order:
 *
 * 1. What is over? An expired session, an open sign-in, messages and a change of customer end first: `beginArrival`.
 * 2. Whom is it for? A customer who is named comes in through the entry screen: `arrive`.
 * 3. Must they sign in first? They wait in a room of their own, and the place takes its stead: `openPlace`.
 * 4. What is open already? Its stack returns to it, or begins it anew: `stackScreens`.
 */

export type Place = {
  /** A screen of the root stack; a screen of a tab is named in the parameters. */
  screen: RouteName;
  params?: object;
  /** The bank is asked first whether the customer is signed in, also when they were a moment ago. */
  shouldAuthenticate?: boolean;
};

let waitingRoom: RouteName | undefined;
let navigateWithAuthentication: NavigateWithAuthentication | undefined;

/**
 * Nothing of an expired session, an open sign-in or a message may lie around the place. Wait for the end of the session,
 * and of a change from one customer to another.
 */
export const beginArrival = (): Promise<void> => {
  Modal.closeAll();
  AuthenticationQueueManager.noteAct();
  appStateHolder.setNavigationMayPendingOnStart(true);
  if (SessionManager.hasLastBackgroundTimeExpired()) {
    handleExpiredSession();
    startAnew();
  } else {
    // The place may need a sign-in of its own, which would wait for an open one without end.
    endOpenSignIn();
  }
  return untilSessionEnded().then(untilProfilesSettled);
};

/** Opens what a push names. Without a profile, the place is for the customer in use. */
export const arrive = async (payload: RedirectPayload, profile?: Profile | null): Promise<void> => {
  await beginArrival();
  if (waitingRoom) {
    const entry = {
      redirectRoute: Routes.AppEntryLoading,
      redirectParams: { profile, debranchement: payload },
    };
    ReactNavigationHelper.navigate(
      waitingRoom,
      profile ? entry : { redirectPayload: payload, isReported: true },
    );
  }
};

/** With `replace`, in the stead of the screen that asks. */
export const openPlace = (place: Place, { replace = false } = {}): void => {
  const { screen, params } = place;
  if (returnToApproval(place)) {
    return;
  }
  forgetOldOperations(place);
  if (!navigateWithAuthentication || !mustSignIn(place)) {
    open(screen, params, replace);
  } else if (waitingRoom) {
    open(waitingRoom, { redirectRoute: screen, redirectParams: params, redirectWithAuth: true }, replace);
  } else {
    void navigateWithAuthentication(screen, { ...params });
  }
};

/**
 * What lies in the tabs, or leads there, belongs to a customer: opened for nobody, it would have the rights of whoever was
 * here before.
 */
const mustSignIn = ({ screen, params, shouldAuthenticate = false }: Place): boolean => {
  const { params: inTab }: { params?: { screen?: string } } = params ?? {};
  const isTheirs =
    screen === Routes.AccountDetailsRedirect ||
    (screen === Routes.MainAppSection && !opensForAnybody.has(inTab?.screen ?? ''));
  return shouldAuthenticate || (isTheirs && !isSomebodyHere());
};

const open = (screen: RouteName, params: object | undefined, replace: boolean) => {
  if (replace || isTransparentModalShown()) {
    // The place may be open beneath the screen that it replaces: a second copy of it would be one too many.
    ReactNavigationHelper.dispatch(StackActions.popTo(screen, params));
  } else {
    ReactNavigationHelper.navigate(screen, params);
  }
};

const isTransparentModalShown = () => {
  const options: { presentation?: string } | undefined = ReactNavigationHelper.getCurrentOptions();
  return options?.presentation === 'transparentModal';
};

/** Leaves only the entry screen, which decides where the customer lands. */
export const startAnew = (params?: object): void =>
  ReactNavigationHelper.dispatch(
    CommonActions.reset({ index: 0, routes: [{ name: Routes.AppEntryLoading, params }] }),
  );

/** Until the application has named its way to sign in, every place opens at once. */
export const registerNavigateWithAuthentification = (navigate: NavigateWithAuthentication): void => {
  navigateWithAuthentication = navigate;
};

/** The screen on which customers wait until they may go on. */
export const registerSessionAwareRedirectRoute = (route: RouteName): void => {
  waitingRoom = route;
};

export const hasWaitingRoom = (): boolean => waitingRoom !== undefined;
