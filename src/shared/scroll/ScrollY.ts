import { makeMutable } from 'react-native-reanimated';

/**
 * Distance by which the headers above a scrolling list are hidden. It changes without the JavaScript thread.
 */
export class ScrollY {
  readonly translationY = makeMutable(0);

  resetY = (): void => this.translationY.set(0);
}
