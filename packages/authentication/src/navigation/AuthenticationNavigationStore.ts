import type { NavigationAction } from '@react-navigation/native';
import { action, makeObservable, observableRef } from 'mobx';

/** Navigation that waits until the customer has signed in. */
export class AuthenticationNavigationStore {
  afterAuthNavigationAction: NavigationAction | null = null;
  /** Authentication that this navigation waits for. It resolves to true if it succeeds. */
  authenticationUnderWay: Promise<boolean> | null = null;

  constructor() {
    makeObservable(this, {
      afterAuthNavigationAction: observableRef,
      setAfterAuthNavigationAction: action,
      reset: action,
    });
  }

  setAfterAuthNavigationAction = (navigationAction: NavigationAction): void => {
    this.afterAuthNavigationAction = navigationAction;
  };

  /** Stores an authentication in `authenticationUnderWay` until it has ended. */
  followAuthentication = (authentication: Promise<boolean>): Promise<boolean> => {
    this.authenticationUnderWay = authentication;
    return authentication.finally(() => {
      if (this.authenticationUnderWay === authentication) {
        this.authenticationUnderWay = null;
      }
    });
  };

  reset = (): void => {
    this.afterAuthNavigationAction = null;
  };
}
