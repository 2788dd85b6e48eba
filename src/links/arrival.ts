import { StackActions } from '@react-navigation/native';
import { AuthenticationQueueManager, type NavigateWithAuthentication } from '@zq/authentication';
import { Modal } from '@zq/components';
import { ReactNavigationHelper, SessionManager, appStateHolder } from '@zq/core';
import { getCurrentProfile, untilProfilesSettled, type Profile } from '@zq/multi-profile';
import { prepareTabs, screenInTab } from '@/shared/navigation/inTab';
import { MultiProfileRoutes } from '@/shared/navigation/packageRoutes';
import { Routes, type RouteName } from '@/shared/navigation/routes';
import {
  endSession,
  handleExpiredSession,
  isCustomerDoubted,
  isSomebodyHere,
  untilSessionEnded,
} from '@/shared/session/session';
import { rootStore } from '@/shared/store/access';
import { forgetOldOperations } from './forgetOldOperations';
import { closeSignInAndZone } from './leaveSignIn';
import { opensForAnybody } from './linkPlaces';
import type { RedirectPayload } from './redirectPayload';
import { returnToApproval } from './returnToApproval';
import { closeSecurityZone, isSecurityZoneOpen, openOverSecurityZone } from './securityZone';
import { startAnew } from './startAnew';

/*
 * Steps in which a place opens from outside. The README of this folder explains them.
 *
 * 1. `beginArrival` ends an expired session, an open sign-in, a security zone and all messages.
 * 2. `arrive` lets in the customer whom a push names.
 * 3. `openPlace` has the customer sign in first, if the place needs that.
 * 4. `stackScreens` returns to the place if it is already open, or starts it again.
 */

export type Place = {
  /** Screen of the root stack. `params` name the screen inside a tab. */
  screen: RouteName;
  params?: object;
  /** True to ask the bank first whether the customer is signed in, even if they were a moment ago. */
  shouldAuthenticate?: boolean;
};

let waitingRoom: RouteName | undefined;
let navigateWithAuthentication: NavigateWithAuthentication | undefined;

/**
 * Ends an expired session, an open sign-in, a security zone and all messages, so that nothing old lies over or
 * below the place. Resolves once a change of customer is complete, and the cookies of an ended session are
 * removed. With `keepsSecurityZone`, an open zone stays, unless a sign-in is open, too.
 */
export const beginArrival = (options?: { keepsSecurityZone?: boolean }): Promise<void> => {
  Modal.closeAll();
  appStateHolder.setNavigationMayPendingOnStart(true);
  if (SessionManager.hasLastBackgroundTimeExpired()) {
    handleExpiredSession();
    startAnew();
  } else {
    closeSignInAndZone(options);
  }
  // Comes last. After a security zone was given up, no other one opens until the customer presses something, and
  // following a link counts as that.
  AuthenticationQueueManager.noteAct();
  return untilSessionEnded().then(untilProfilesSettled);
};

/**
 * Opens the place that a push names. Without a profile, it is for the current customer. Their approval opens
 * over their pages, or over a security zone, which go on afterwards.
 */
export const arrive = async (payload: RedirectPayload, profile?: Profile | null): Promise<void> => {
  const isForPresent = !profile || profile.localId === getCurrentProfile()?.localId;
  const isOwnApproval = isForPresent && payload.DEB_idview === 'OOBVO';
  await beginArrival({ keepsSecurityZone: isOwnApproval });
  if (waitingRoom) {
    const entry = {
      redirectRoute: Routes.AppEntryLoading,
      redirectParams: { profile, debranchement: payload },
    };
    // The entry screen would close the page of the security zone, and the order that waits for this approval.
    const opensOverPages = isSecurityZoneOpen() || (isOwnApproval && isSomebodyHere());
    ReactNavigationHelper.navigate(
      waitingRoom,
      profile && !opensOverPages ? entry : { redirectPayload: payload, isReported: true },
    );
  }
};

/**
 * Opens a place, after a sign-in if it needs one. If `replace` is true, the place replaces the current
 * screen.
 */
export const openPlace = (place: Place, { replace = false } = {}): void => {
  const { screen, params } = place;
  if (returnToApproval(place) || openOverSecurityZone(place)) {
    return;
  }
  if (screen === Routes.MainAppSection && isSecurityZoneOpen()) {
    // The customer goes from the page of a security zone to a tab. If they haven't passed it, the sign-in that
    // waits for it ends, too.
    const { isHolding } = rootStore().zoneSecuStore.visible;
    if (isHolding) {
      closeSignInAndZone();
    } else {
      closeSecurityZone();
    }
  }
  if (screen === MultiProfileRoutes.PROFILE_LIST && isCustomerDoubted()) {
    leaveForNextCustomer();
  }
  forgetOldOperations(place);
  if (!navigateWithAuthentication || !mustSignIn(place)) {
    if (screen === Routes.MainAppSection) {
      prepareTabs();
    }
    open(screen, params, replace);
  } else if (waitingRoom) {
    open(waitingRoom, { redirectRoute: screen, redirectParams: params, redirectWithAuth: true }, replace);
  } else {
    void navigateWithAuthentication(screen, { ...params });
  }
};

/**
 * Signs out a customer who goes from a sign-in to the list of profiles, because that is the moment to hand the
 * phone over.
 */
const leaveForNextCustomer = () => {
  endSession();
  startAnew();
};

/**
 * True if the customer must sign in first. Screens in the tabs belong to a customer: without a sign-in, they
 * would have the rights of the last one.
 */
const mustSignIn = ({ screen, params, shouldAuthenticate = false }: Place): boolean => {
  const isTheirs =
    screen === Routes.AccountDetailsRedirect ||
    (screen === Routes.MainAppSection && !opensForAnybody.has(screenInTab(params) ?? ''));
  return shouldAuthenticate || (isTheirs && !isSomebodyHere());
};

const open = (screen: RouteName, params: object | undefined, replace: boolean) => {
  if (replace || isTransparentModalShown()) {
    // `popTo` returns to the place if it is already open below the current screen. Otherwise, there would be
    // two copies of it.
    ReactNavigationHelper.dispatch(StackActions.popTo(screen, params));
  } else {
    ReactNavigationHelper.navigate(screen, params);
  }
};

const isTransparentModalShown = () => {
  const options: { presentation?: string } | undefined = ReactNavigationHelper.getCurrentOptions();
  return options?.presentation === 'transparentModal';
};

/** Registers the function that opens a place after a sign-in. Until then, every place opens at once. */
export const registerNavigateWithAuthentification = (navigate: NavigateWithAuthentication): void => {
  navigateWithAuthentication = navigate;
};

/** Registers the screen on which customers wait until their place can open. */
export const registerSessionAwareRedirectRoute = (route: RouteName): void => {
  waitingRoom = route;
};

export const hasWaitingRoom = (): boolean => waitingRoom !== undefined;
