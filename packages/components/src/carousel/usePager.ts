import { reducedMotion } from '@zq/platform';
import { useEffect, useRef, useState } from 'react';
import {
  Animated,
  Easing,
  Platform,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollView,
} from 'react-native';

const MOVE_DURATION = 500;

type Pager = { pageCount: number; pageWidth: number; onSettle?: (page: number) => void };

/**
 * Returns the current page, functions that turn the pages, and props that keep a scroll view on whole pages.
 */
export const usePager = ({ pageCount, pageWidth, onSettle }: Pager) => {
  const scrollView = useRef<ScrollView>(null);
  const [scrollPosition] = useState(() => new Animated.Value(0));
  const [page, setPage] = useState(0);
  const current = useRef({ page: 0, width: pageWidth, x: 0 });
  const move = useRef<{ target: number; animation: Animated.CompositeAnimation }>(null);
  const [isMoving, setIsMoving] = useState(false);

  const scroll = (x: number) => scrollView.current?.scrollTo({ x, animated: false });

  const settle = (page: number) => {
    if (page !== current.current.page) {
      current.current.page = page;
      setPage(page);
      onSettle?.(page);
    }
  };

  const stop = () => {
    move.current?.animation.stop();
    move.current = null;
    setIsMoving(false);
  };

  const moveTo = (target: number) => {
    if (target < 0 || target >= pageCount || target === move.current?.target) {
      return;
    }
    stop();
    const position = new Animated.Value(current.current.x);
    position.addListener(({ value }) => scroll(value));
    setIsMoving(true);
    const animation = Animated.timing(position, {
      toValue: target * pageWidth,
      duration: reducedMotion.isAsked() ? 0 : MOVE_DURATION,
      easing: Easing.inOut(Easing.cubic),
      useNativeDriver: false,
    });
    move.current = { target, animation };
    animation.start(({ finished }) => {
      if (finished) {
        move.current = null;
        setIsMoving(false);
        settle(target);
      }
    });
  };
  useEffect(() => () => move.current?.animation.stop(), []);

  /**
   * Runs if the width or the number of pages has changed. Keeps the current page, or shows the last one if it
   * is gone.
   */
  const keepPage = () => {
    const asked = move.current?.target ?? current.current.page;
    const page = Math.max(0, Math.min(asked, pageCount - 1));
    if (current.current.width === pageWidth && page === asked) {
      return;
    }
    stop();
    const x = page * pageWidth;
    scroll(x);
    Object.assign(current.current, { width: pageWidth, x });
    settle(page);
  };

  const followSwipe = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { x } = nativeEvent.contentOffset;
    current.current.x = x;
    const nearest = Math.round(x / pageWidth);
    const isTurned = current.current.width !== pageWidth;
    if (!move.current && !isTurned && Math.abs(x - nearest * pageWidth) < 1) {
      settle(nearest);
    }
  };

  return {
    page,
    moveTo,
    moveToNext: () => moveTo(current.current.page + 1),
    scrollPosition,
    scrollViewProps: {
      ref: scrollView,
      pagingEnabled: true,
      style: [
        // On a phone, paging moves by the width of the view. So this must be the width of a page.
        { width: pageWidth },
        // While the program scrolls, a browser would snap back to a page after each small step.
        Platform.OS === 'web' && isMoving && ({ scrollSnapType: 'none' } as object),
      ],
      scrollEventThrottle: 16,
      onScroll: Animated.event([{ nativeEvent: { contentOffset: { x: scrollPosition } } }], {
        useNativeDriver: Platform.OS !== 'web',
        listener: followSwipe,
      }),
      onContentSizeChange: keepPage,
    },
  };
};
