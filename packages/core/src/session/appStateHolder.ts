import { AppState } from 'react-native';

/** Knows whether a link or a notification that brought the application back is about to navigate by itself. */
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
