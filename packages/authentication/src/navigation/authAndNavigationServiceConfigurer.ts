import { StackActions } from '@react-navigation/native';
import { ReactNavigationHelper } from '@zq/core';
import { crashlytics } from '@zq/platform';
import { recordError } from '../errors/recordError';
import { AuthenticationQueueManager } from '../pipeline/AuthenticationQueueManager';
import type { AuthenticationNavigationStore } from './AuthenticationNavigationStore';
import type { AuthInfoStore } from './AuthInfoStore';
import { AuthNavigationHelper } from './AuthNavigationHelper';

const ORIGIN = '[Auth] buildAuthAndNavigationServiceConfigurer';
const REQUIRED_LEVEL = '300';

type Stores = {
  authInfoStore: Pick<AuthInfoStore, 'getAuthInfo'>;
  authenticationNavigationStore: AuthenticationNavigationStore;
};

export type AuthAndNavigationService = {
  /**
   * Returns true once the customer has the level that opens the accounts. Never rejects. If `signal` aborts,
   * the check of their level ends and an open sign-in closes.
   */
  authenticate: (options?: { authServicePrefix?: string; signal?: AbortSignal }) => Promise<boolean>;
  /** Opens the screen. Never throws. */
  navigate: () => void;
};

export type AuthAndNavigationServiceConfigurer = (name: string, params?: object) => AuthAndNavigationService;

/** Returns a function that prepares the two steps to a screen: authentication, then navigation. */
export const buildAuthAndNavigationServiceConfigurer =
  ({ authInfoStore, authenticationNavigationStore }: Stores): AuthAndNavigationServiceConfigurer =>
  (name, params) => {
    const checkLevel = async (authServicePrefix?: string, signal?: AbortSignal): Promise<boolean> => {
      const start = Date.now();
      log(`${ORIGIN}:authenticate: start`, {
        name,
        hasParams: params !== undefined,
        nivAuthent: REQUIRED_LEVEL,
        authServicePrefix,
      });
      try {
        const isAuthenticated = await authInfoStore.getAuthInfo(REQUIRED_LEVEL, authServicePrefix, signal);
        log(`${ORIGIN}:authenticate: success`, { name, durationMs: Date.now() - start });
        return isAuthenticated;
      } catch (error) {
        record(error, `${ORIGIN}:authenticate: error`, {
          name,
          nivAuthent: REQUIRED_LEVEL,
          authServicePrefix,
          durationMs: Date.now() - start,
        });
        return false;
      }
    };

    return {
      authenticate: ({ authServicePrefix, signal } = {}) => {
        // `popTo` returns to the screen if it is open already. Otherwise the screen
        // replaces the one in front.
        authenticationNavigationStore.setAfterAuthNavigationAction(StackActions.popTo(name, params));
        AuthenticationQueueManager.clearRecovery();
        const check = checkLevel(authServicePrefix, signal);
        signal?.addEventListener('abort', () => {
          if (authenticationNavigationStore.authenticationUnderWay === check) {
            // A sign-in may be open already. It would lead nowhere.
            AuthNavigationHelper.reset();
            AuthenticationQueueManager.clearRecovery();
          }
        });
        return authenticationNavigationStore.followAuthentication(check);
      },

      navigate: () => {
        try {
          const action = authenticationNavigationStore.afterAuthNavigationAction;
          if (!action) {
            log(`${ORIGIN}:navigate:no_action`, { name });
            return;
          }
          log(`${ORIGIN}:navigate:dispatch`, { actionType: action.type, name });
          ReactNavigationHelper.dispatch(action);
        } catch (error) {
          record(error, `${ORIGIN}:navigate:error`, { name });
        }
      },
    };
  };

const log = (message: string, context: object) => crashlytics.log(`${message} | ${JSON.stringify(context)}`);

const record = (error: unknown, origin: string, context: object) => {
  crashlytics.log(JSON.stringify(context));
  recordError(origin)(error);
};
