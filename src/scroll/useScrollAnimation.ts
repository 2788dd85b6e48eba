import { useFocusEffect } from '@react-navigation/native';
import { useEffect, useMemo, useState } from 'react';
import { Platform, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';
import { followScroll, restingPlace, type ScrollDirection, type ScrollState } from './scrollRules';
import { useScrollY } from './ScrollYContext';

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

/** A browser does not tell when a gesture ends: a list that stood still this long has come to rest. */
const REST_MS = 150;

/** Hides a header of this height while the list under it scrolls down. Spread `scrollHandler` onto the list. */
export const useScrollAnimation = (height: number) => {
  const scrollY = useScrollY();
  const [direction, setDirection] = useState<ScrollDirection>('none');
  useFocusEffect(scrollY.resetY);

  const { scrollHandler, stop } = useMemo(() => {
    let state: ScrollState = { hidden: 0, offset: 0, moved: 0, direction: 'none' };
    let isFollowing = true;
    let rest: ReturnType<typeof setTimeout> | undefined;

    const comeToRest = (y: number) => {
      const place = restingPlace(scrollY.hidden, Math.max(0, y), height);
      if (place !== undefined && place !== scrollY.hidden) {
        scrollY.glideTo(place);
      }
    };

    return {
      scrollHandler: {
        scrollEventThrottle: 16,
        onScroll: ({ nativeEvent }: ScrollEvent) => {
          const { y } = nativeEvent.contentOffset;
          if (isFollowing) {
            state = followScroll({ ...state, hidden: scrollY.hidden }, y, height);
            if (state.hidden !== scrollY.hidden) {
              scrollY.moveTo(state.hidden);
            }
            setDirection(state.direction);
          }
          if (Platform.OS === 'web') {
            clearTimeout(rest);
            rest = setTimeout(() => comeToRest(y), REST_MS);
          }
        },
        onScrollBeginDrag: ({ nativeEvent }: ScrollEvent) => {
          isFollowing = true;
          state = { ...state, offset: Math.max(0, nativeEvent.contentOffset.y) };
        },
        // What the list still moves after the finger has left it does not move the header.
        onScrollEndDrag: ({ nativeEvent }: ScrollEvent) => {
          isFollowing = false;
          comeToRest(nativeEvent.contentOffset.y);
        },
        onMomentumScrollEnd: ({ nativeEvent }: ScrollEvent) => comeToRest(nativeEvent.contentOffset.y),
      },
      stop: () => clearTimeout(rest),
    };
  }, [height, scrollY]);

  useEffect(() => stop, [stop]);

  return { scrollHandler, direction };
};
