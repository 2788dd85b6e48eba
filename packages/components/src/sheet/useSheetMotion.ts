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
 * Stops exactly at its target, however fast the sheet was thrown. Ends as soon as the movement is too small
 * to see, because the page behind can't be pressed until then.
 */
const SPRING = { mass: 1, stiffness: 400, damping: 40, overshootClamping: true, energyThreshold: 1e-5 };

type Motion = {
  isOpen: boolean;
  snapPoints: readonly number[];
  /** Runs if the finger has thrown the sheet off the screen. */
  onThrownOut: () => void;
  onStill: () => void;
};

/**
 * Returns gestures and styles for a sheet that follows the finger and rests at its snap points. The content
 * scrolls only while the sheet is at its highest. Once it is scrolled back to its beginning, the same finger
 * pulls the sheet down.
 */
export const useSheetMotion = ({ isOpen, snapPoints, onThrownOut, onStill }: Motion) => {
  const { height } = useWindowDimensions();
  const places = useMemo(() => placesOf(snapPoints, height), [snapPoints, height]);
  const outside = places.length - 1;

  const [place, setPlace] = useState(0);
  const top = useSharedValue(places[outside]);
  // Height of the part below the screen's edge while the sheet rests. The content must not use it.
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
          // A mouse moves the sheet only by its handle. For the content it has a wheel, and releasing its
          // button could press a control there by mistake.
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
          // The speed of a finger that scrolls the content must not move the sheet.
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

/** Lets the content scroll natively during the gesture. Browsers do this without our help. */
const whileScrolling = (drag: PanGesture) =>
  Platform.OS === 'web' ? drag : Gesture.Simultaneous(drag, Gesture.Native());
