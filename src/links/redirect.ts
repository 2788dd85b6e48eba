import { StackActions } from '@react-navigation/native';
import { ReactNavigationHelper, openLinkInExternalBrowser } from '@zq/core';
import type { RouteName } from '@/shared/navigation/routes';
import { beginArrival } from './arrival';
import { leaveAskingScreen } from './leaveAskingScreen';
import { EXTERNAL_URL, hasCampaignCode, type RedirectPayload } from './redirectPayload';

/** Where a code leads. */
export type RedirectLink = {
  /** A screen of the root stack; a screen of a tab is named in the parameters. */
  screen: RouteName;
  params?: object;
  /** The same place as a link, without the scheme. */
  path?: string;
  shouldAuthenticate?: boolean;
};

export type RedirectScreens = Record<string, (payload: RedirectPayload) => RedirectLink>;

type NavigateWithAuthentication = (route: string, params?: Record<string, unknown>) => Promise<void>;

const screens = new Map<string, RedirectScreens[string]>();
let navigateWithAuthentication: NavigateWithAuthentication | undefined;
let sessionAwareRoute: RouteName | undefined;

/** Opens the place that a payload names. False when its code is unknown: the caller then has to lead elsewhere. */
export const redirect = (payload: RedirectPayload, { replace = false } = {}): boolean => {
  if (payload.DEB_idview === EXTERNAL_URL) {
    openOutside(payload);
    return true;
  }
  const link = getRedirectLink(payload);
  if (!link) {
    return false;
  }
  const params = hasCampaignCode(payload) ? withCampaign(payload.xtor, link.params) : link.params;
  if (link.shouldAuthenticate && navigateWithAuthentication) {
    const asking = replace ? ReactNavigationHelper.getCurrentRoute() : undefined;
    void navigateWithAuthentication(link.screen, params as Record<string, unknown>).then(() =>
      leaveAskingScreen(asking),
    );
  } else if (replace || isTransparentModalShown()) {
    // The place may be open beneath the screen that it replaces: a second copy of it would be one too many.
    ReactNavigationHelper.dispatch(StackActions.popTo(link.screen, params));
  } else {
    ReactNavigationHelper.navigate(link.screen, params);
  }
  return true;
};

/** For what a push brings: an expired session ends before the place opens. */
export const sessionAwareRedirect = (payload: RedirectPayload): boolean => {
  if (!sessionAwareRoute) {
    return false;
  }
  if (payload.DEB_idview === EXTERNAL_URL) {
    openOutside(payload);
    return true;
  }
  if (!screens.has(payload.DEB_idview)) {
    return false;
  }
  const route = sessionAwareRoute;
  void beginArrival().then(() => ReactNavigationHelper.navigate(route, { redirectPayload: payload }));
  return true;
};

export const getRedirectLink = (payload: RedirectPayload): RedirectLink | undefined => {
  const link = screens.get(payload.DEB_idview)?.(payload);
  return (
    link && {
      ...link,
      shouldAuthenticate: payload.shouldAuthenticate === true || link.shouldAuthenticate === true,
    }
  );
};

export const getPathFromRedirectPayload = (payload: RedirectPayload): string | undefined =>
  getRedirectLink(payload)?.path;

/** A code that is registered again gets the newer place. */
export const registerScreens = (added: RedirectScreens): void =>
  Object.entries(added).forEach(([code, toLink]) => screens.set(code, toLink));

export const registerNavigateWithAuthentification = (navigate: NavigateWithAuthentication): void => {
  navigateWithAuthentication = navigate;
};

export const registerSessionAwareRedirectRoute = (route: RouteName): void => {
  sessionAwareRoute = route;
};

type NestedParameters = { screen?: string; params?: NestedParameters };

/** The screen that shows reports the code, however deep it lies. */
const withCampaign = (xtor: string, parameters: NestedParameters = {}): object => ({
  ...parameters,
  xtor,
  ...(parameters.screen && { params: withCampaign(xtor, parameters.params) }),
});

const isTransparentModalShown = () => {
  const options: { presentation?: string } | undefined = ReactNavigationHelper.getCurrentOptions();
  return options?.presentation === 'transparentModal';
};

const openOutside = ({ DEB_url = '' }: RedirectPayload) => void openLinkInExternalBrowser(DEB_url);
