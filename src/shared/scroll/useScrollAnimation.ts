import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { useAnimatedScrollHandler, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import {
  TOP_BOUNCE_SLOP_PX,
  followScroll,
  restingPlace,
  type ScrollDirection,
  type ScrollState,
} from './scrollRules';
import { useScrollY } from './ScrollYContext';

/**
 * Hides a header of this height while the list below it scrolls down. Spread `scrollHandler` onto the list,
 * which must come from `followed`.
 */
export const useScrollAnimation = (height: number) => {
  const { translationY, resetY } = useScrollY();
  const [direction, setDirection] = useState<ScrollDirection>('none');
  // Shows the header again when the list goes. The message or screen that follows may have no list to bring
  // it back.
  useFocusEffect(useCallback(() => resetY, [resetY]));

  const state = useSharedValue<ScrollState>({ hidden: 0, offset: 0, moved: 0, direction: 'none' });
  const isFollowing = useSharedValue(true);

  const comeToRest = (y: number) => {
    'worklet';
    const hidden = translationY.get();
    const place = restingPlace(hidden, Math.max(0, y), height);
    if (place !== undefined && place !== hidden) {
      translationY.set(withTiming(place));
    }
  };

  // A press on the list's tab or on the clock of an iPhone returns to the top without a gesture.
  const countWayUp = () => {
    'worklet';
    state.set({ hidden: 0, offset: 0, moved: 0, direction: 'up' });
    scheduleOnRN(setDirection, 'up');
  };

  const onScroll = useAnimatedScrollHandler({
    onScroll: ({ contentOffset }) => {
      if (!isFollowing.get()) {
        return;
      }
      const before = { ...state.get(), hidden: translationY.get() };
      const after = followScroll(before, contentOffset.y, height);
      state.set(after);
      if (after.hidden !== before.hidden) {
        translationY.set(after.hidden);
      }
      if (after.direction !== before.direction) {
        scheduleOnRN(setDirection, after.direction);
      }
    },
    onBeginDrag: ({ contentOffset }) => {
      isFollowing.set(true);
      state.set({ ...state.get(), offset: Math.max(0, contentOffset.y) });
    },
    // After the finger has left the list, its momentum doesn't move the header.
    onEndDrag: ({ contentOffset }) => {
      isFollowing.set(false);
      comeToRest(contentOffset.y);
    },
    onMomentumEnd: ({ contentOffset }) => {
      comeToRest(contentOffset.y);
      if (contentOffset.y <= TOP_BOUNCE_SLOP_PX) {
        countWayUp();
      }
    },
  });

  // After a press on the clock, an iPhone doesn't report the end of the movement.
  const onScrollToTop = () => {
    translationY.set(withTiming(0));
    countWayUp();
  };

  return { scrollHandler: { scrollEventThrottle: 16, onScroll, onScrollToTop }, direction };
};
