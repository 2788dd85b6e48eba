import { Animated } from 'react-native';

const GLIDE_MS = 250;

/** How far the headers are hidden that make room for a scrolling list. */
export class ScrollY {
  readonly translationY = new Animated.Value(0);
  /** The same, or where a movement under way will end. */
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
