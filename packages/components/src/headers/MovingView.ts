import Animated from 'react-native-reanimated';

/** View whose style can be animated on the UI thread. */
export const MovingView = Animated.View;
