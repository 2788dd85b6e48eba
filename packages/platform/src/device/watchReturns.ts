import { AppState } from 'react-native';

/**
 * Runs `onReturn` each time the application comes back from the background. An iPhone's own messages, such as the
 * one for a face, only make it inactive, so they don't count. Returns a function that stops this.
 */
export const watchReturns = (onReturn: () => void): (() => void) => {
  let isAway = AppState.currentState === 'background';
  const states = AppState.addEventListener('change', (state) => {
    if (state === 'background') {
      isAway = true;
    } else if (state === 'active' && isAway) {
      isAway = false;
      onReturn();
    }
  });
  return () => states.remove();
};
