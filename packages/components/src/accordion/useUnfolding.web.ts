import { reducedMotion } from '@zq/platform';
import { useEffect, useState } from 'react';
import { View, type ViewStyle } from 'react-native';
import { SPRING } from './spring';

export const UnfoldingView = View;

const OPENING = 800;
const CLOSING = 300;

/** Returns the same styles for browsers, which animate them with CSS transitions. */
export const useUnfolding = (isOpen: boolean) => {
  const [height, setHeight] = useState<number>();
  const duration = isOpen ? OPENING : CLOSING;
  const isTurning = useIsTurning(isOpen, duration);
  const move = {
    transitionDuration: isTurning && !reducedMotion.isAsked() ? `${duration}ms` : '0ms',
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
    // A section that is open from the start has its natural height until `measure` runs.
    content: isOpen && height === undefined ? IN_FLOW : undefined,
    // A covered screen reports a height of 0. Keeping it would lose the scroll position of a returning
    // customer.
    measure: (ownHeight: number) => {
      if (ownHeight > 0) {
        setHeight(ownHeight);
      }
    },
  };
};

const IN_FLOW: ViewStyle = { position: 'relative' };

/** True while a section opens or closes. A section that is open from the start, or grows, isn't animated. */
const useIsTurning = (isOpen: boolean, duration: number): boolean => {
  const [isTurning, setIsTurning] = useState(false);
  const [wasOpen, setWasOpen] = useState(isOpen);
  if (isOpen !== wasOpen) {
    setWasOpen(isOpen);
    setIsTurning(true);
  }
  useEffect(() => {
    const end = setTimeout(() => setIsTurning(false), duration);
    return () => clearTimeout(end);
  }, [isOpen, duration]);
  return isTurning;
};

const STEPS = 30;

let curve: string | undefined;

/** Returns the motion of the spring as a CSS easing function: points joined by straight lines. */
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
