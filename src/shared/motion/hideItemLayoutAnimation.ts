import { LayoutAnimation } from 'react-native';

const SCALED = {
  type: LayoutAnimation.Types.easeInEaseOut,
  property: LayoutAnimation.Properties.scaleXY,
};

/** Animates the next change of a list. A removed item shrinks, and the others move up. */
export const hideItemLayoutAnimation = (): void =>
  LayoutAnimation.configureNext({
    duration: 400,
    create: SCALED,
    update: { type: LayoutAnimation.Types.easeInEaseOut },
    delete: SCALED,
  });
