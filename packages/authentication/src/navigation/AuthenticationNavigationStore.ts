import type { NavigationAction } from '@react-navigation/native';
import { action, makeObservable, observableRef } from 'mobx';

/** Where the customer wants to go once they are authenticated. */
export class AuthenticationNavigationStore {
  afterAuthNavigationAction: NavigationAction | null = null;
  /** The authentication that this navigation waits for, and whether it succeeded. */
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

  /** Remembers an authentication for as long as it runs. */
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
