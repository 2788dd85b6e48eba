import { LayoutAnimation } from 'react-native';

const SCALED = {
  type: LayoutAnimation.Types.easeInEaseOut,
  property: LayoutAnimation.Properties.scaleXY,
};

/** Lets the next change of a list play: what goes shrinks away, the rest moves up. */
export const hideItemLayoutAnimation = (): void =>
  LayoutAnimation.configureNext({
    duration: 400,
    create: SCALED,
    update: { type: LayoutAnimation.Types.easeInEaseOut },
    delete: SCALED,
  });
