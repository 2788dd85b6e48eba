/*
 * Gives browsers React Native's own animated view instead of Reanimated's.
 */
import { Animated } from 'react-native';

export const MovingView = Animated.View;
