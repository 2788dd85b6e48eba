import Animated from 'react-native-reanimated';

/** For looks that move without the script thread. */
export const MovingView = Animated.View;
