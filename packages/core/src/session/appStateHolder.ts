import { AppState } from 'react-native';

/**
 * Remembers that a link or a notification has brought the application back. These navigate by themselves, so
 * an expired session must not navigate as well.
 */
class AppStateHolder {
  private navigationPendingOnStart = false;

  constructor() {
    AppState.addEventListener('change', (state) => {
      if (state === 'background') {
        this.navigationPendingOnStart = false;
      }
    });
  }

  isNavigationPendingOnStart = () => this.navigationPendingOnStart;

  setNavigationMayPendingOnStart = (isPending: boolean) => {
    this.navigationPendingOnStart = isPending;
  };
}

export const appStateHolder = new AppStateHolder();
