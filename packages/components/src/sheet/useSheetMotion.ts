import { useEffect, useMemo, useState } from 'react';
import { Platform, useWindowDimensions } from 'react-native';
import { Gesture, PointerType, type PanGesture } from 'react-native-gesture-handler';
import {
  scrollTo,
  useAnimatedRef,
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
} from 'react-native-reanimated';
import type Animated from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { placesOf, placeToRest } from './places';
import { useStillContent } from './useStillContent';

/**
 * It stops where it has to, however fast it was thrown, and once nobody sees it move any more: until then the page
 * behind can't be pressed.
 */
const SPRING = { mass: 1, stiffness: 400, damping: 40, overshootClamping: true, energyThreshold: 1e-5 };

type Motion = {
  isOpen: boolean;
  snapPoints: readonly number[];
  /** The finger has thrown the sheet out of the screen. */
  onThrownOut: () => void;
  onStill: () => void;
};

/**
 * A sheet that follows the finger and rests at its snap points. Its content scrolls at the highest of them alone, and
 * once it is back at its beginning, the same finger takes the sheet along.
 */
export const useSheetMotion = ({ isOpen, snapPoints, onThrownOut, onStill }: Motion) => {
  const { height } = useWindowDimensions();
  const places = useMemo(() => placesOf(snapPoints, height), [snapPoints, height]);
  const outside = places.length - 1;

  const [place, setPlace] = useState(0);
  const top = useSharedValue(places[outside]);
  // What lies below the screen's edge while the sheet rests is no room for its content.
  const hidden = useSharedValue(0);
  const grip = useSharedValue({ top: 0, moved: 0, isOnSheet: true });
  const scrolled = useSharedValue(0);
  const scrollView = useAnimatedRef<Animated.ScrollView>();

  const settle = (index: number) => {
    if (index === outside) {
      onThrownOut();
    } else {
      setPlace(index);
    }
  };

  const moveTo = (index: number, velocity = 0) => {
    'worklet';
    const target = places[index];
    top.set(
      withSpring(target, { ...SPRING, velocity }, (isFinished) => {
        if (isFinished) {
          hidden.set(index === outside ? 0 : target);
          scheduleOnRN(onStill);
        }
      }),
    );
  };

  const wanted = isOpen ? place : outside;
  useEffect(() => {
    moveTo(wanted);
    // oxlint-disable-next-line react/exhaustive-deps -- only a new place or another window moves it
  }, [wanted, places]);

  const drag = (part: 'handle' | 'content') =>
    Gesture.Pan()
      .activeOffsetY([-8, 8])
      .onStart(({ translationY, pointerType }) => {
        grip.set({
          top: top.get(),
          moved: translationY,
          // A mouse has a wheel for the content, and its button may go up over a control that it did not mean.
          isOnSheet: part === 'handle' || pointerType !== PointerType.MOUSE,
        });
      })
      .onUpdate(({ translationY }) => {
        const { top: start, moved, isOnSheet } = grip.get();
        if (!isOnSheet) {
          return;
        }
        if (part === 'content' && top.get() === 0 && scrolled.get() > 0) {
          grip.set({ top: 0, moved: translationY, isOnSheet });
          return;
        }
        hidden.set(0);
        top.set(Math.min(places[outside], Math.max(0, start + translationY - moved)));
      })
      .onEnd(({ velocityY }) => {
        if (grip.get().isOnSheet) {
          // The speed of a finger that scrolls the content is not the sheet's.
          const speed = top.get() === 0 ? 0 : velocityY;
          const index = placeToRest(top.get(), speed, places);
          moveTo(index, speed);
          scheduleOnRN(settle, index);
        }
      });

  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => {
    if (top.get() > 0 && top.get() !== hidden.get()) {
      scrollTo(scrollView, 0, 0, false);
    } else {
      scrolled.set(contentOffset.y);
    }
  });

  return {
    handleGesture: drag('handle'),
    contentGesture: whileScrolling(drag('content')),
    isHighest: place === 0,
    content: useStillContent((isPulledDown) => place > 0 || (isPulledDown && scrolled.get() <= 0)),
    scrollView,
    onScroll,
    sheetHeight: places[outside],
    sheetStyle: useAnimatedStyle(() => ({ transform: [{ translateY: top.get() }] })),
    contentStyle: useAnimatedStyle(() => ({ marginBottom: hidden.get() })),
    backdropStyle: useAnimatedStyle(() => ({ opacity: 1 - top.get() / places[outside] })),
  };
};

/** A browser has no gesture of ours for its scrolling. */
const whileScrolling = (drag: PanGesture) =>
  Platform.OS === 'web' ? drag : Gesture.Simultaneous(drag, Gesture.Native());
