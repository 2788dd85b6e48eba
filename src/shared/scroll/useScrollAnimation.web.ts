import { useFocusEffect } from '@react-navigation/native';
import { useMemo, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { followScroll, restingPlace, type ScrollDirection, type ScrollState } from './scrollRules';
import type { ScrollY } from './ScrollY.web';
import { useScrollY } from './ScrollYContext';

/**
 * Milliseconds without a scroll event after which a gesture counts as ended. A browser doesn't report the
 * end.
 */
const REST_MS = 150;

export const useScrollAnimation = (height: number) => {
  const scrollY = useScrollY() as object as ScrollY;
  const [direction, setDirection] = useState<ScrollDirection>('none');

  const { scrollHandler, leave } = useMemo(() => {
    let state: ScrollState = { hidden: 0, offset: 0, moved: 0, direction: 'none' };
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
        onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
          const { y } = nativeEvent.contentOffset;
          state = followScroll({ ...state, hidden: scrollY.hidden }, y, height);
          if (state.hidden !== scrollY.hidden) {
            scrollY.moveTo(state.hidden);
          }
          setDirection(state.direction);
          clearTimeout(rest);
          rest = setTimeout(() => comeToRest(y), REST_MS);
        },
      },
      leave: () => {
        clearTimeout(rest);
        scrollY.resetY();
      },
    };
  }, [height, scrollY]);

  // Shows the header again when the list goes. The message or screen that follows may have no list to bring
  // it back.
  useFocusEffect(useMemo(() => () => leave, [leave]));

  return { scrollHandler, direction };
};
