import { Animated } from 'react-native';

const GLIDE_MS = 250;

/** Distance by which the headers above a scrolling list are hidden. */
export class ScrollY {
  readonly translationY = new Animated.Value(0);
  /** Value of `translationY`, or the one that it reaches at the end of a movement. */
  hidden = 0;

  resetY = (): void => this.moveTo(0);

  moveTo(hidden: number): void {
    this.hidden = hidden;
    this.translationY.setValue(hidden);
  }

  glideTo(hidden: number): void {
    this.hidden = hidden;
    Animated.timing(this.translationY, {
      toValue: hidden,
      duration: GLIDE_MS,
      useNativeDriver: false,
    }).start();
  }
}
