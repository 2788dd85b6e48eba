import { makeMutable } from 'react-native-reanimated';

/** How far the headers are hidden that make room for a scrolling list. Nothing of it passes the script thread. */
export class ScrollY {
  readonly translationY = makeMutable(0);

  resetY = (): void => this.translationY.set(0);
}
