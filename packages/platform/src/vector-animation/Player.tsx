/*
 * Draws a Lottie animation with the native view and turns each new order object into one call on
 * it. A still picture is a pause, and its position comes from the progress property.
 */
import LottieView from 'lottie-react-native';
import { useEffect, useRef } from 'react';
import type { PlayerProps } from './types';

export const Player = ({ source, isLooping, order }: PlayerProps) => {
  const view = useRef<LottieView>(null);
  useEffect(() => {
    if (order.name === 'play') {
      view.current?.play();
    } else if (order.name === 'reset') {
      view.current?.reset();
    } else {
      view.current?.pause();
    }
  }, [order]);

  return (
    <LottieView
      ref={view}
      source={{ assets: [], ...source }}
      loop={isLooping}
      progress={order.name === 'rest' ? order.progress : 0}
      style={{ flex: 1 }}
    />
  );
};
