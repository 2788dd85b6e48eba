import { reducedMotion } from '@zq/platform';
import { useState } from 'react';
import { View, type ViewStyle } from 'react-native';
import { SPRING } from './spring';

export const UnfoldingView = View;

const OPENING = 800;
const CLOSING = 300;

/** In a browser the style sheet does the moving. */
export const useUnfolding = (isOpen: boolean) => {
  const [height, setHeight] = useState(0);
  const move = {
    transitionDuration: reducedMotion.isAsked() ? '0ms' : `${isOpen ? OPENING : CLOSING}ms`,
    transitionTimingFunction: isOpen ? springCurve() : 'ease-in-out',
  };
  return {
    chevron: {
      transform: [{ rotate: isOpen ? '180deg' : '0deg' }],
      transitionProperty: 'transform',
      ...move,
    } as ViewStyle,
    body: {
      height: isOpen ? height : 0,
      transitionProperty: 'height',
      ...move,
    } as ViewStyle,
    measure: setHeight,
  };
};

const STEPS = 30;

let curve: string | undefined;

/** The way of the spring as points between which the browser draws straight lines. */
const springCurve = (): string =>
  (curve ??= `linear(${Array.from({ length: STEPS + 1 }, (_, step) =>
    step === STEPS ? 1 : springAt(((step / STEPS) * OPENING) / 1000).toFixed(3),
  ).join()})`);

const springAt = (seconds: number): number => {
  const { damping, mass, stiffness } = SPRING;
  const decay = damping / (2 * mass);
  const pulse = Math.sqrt(stiffness / mass - decay ** 2);
  const angle = pulse * seconds;
  return 1 - Math.exp(-decay * seconds) * (Math.cos(angle) + (decay / pulse) * Math.sin(angle));
};
