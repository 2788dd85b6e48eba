import { useCallback, useEffect, useRef, useState } from 'react';
import { Animated, useWindowDimensions, type LayoutChangeEvent } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Routes, type Navigation, type RouteName } from '@/shared/navigation/routes';
import { useHardwareBackInFront } from '@/shared/navigation/useHardwareBack';
import { glide } from '../glide';
import { TAB_BAR_HEIGHT } from '../keyboardOffset';
import { CLOSING, CLOSING_MS, OPENING, getAnimationDurationForDistance, startOffset } from './panelMotion';

/**
 * Moves the panel up from the tab bar when it opens. `animateClose` moves it down, then opens the pressed
 * tab.
 */
export const useTabbarAnimations = (navigation: Navigation) => {
  const insets = useSafeAreaInsets();
  const reservedBottom = TAB_BAR_HEIGHT + insets.bottom;
  const dynamicTop = insets.top;
  // Estimate until the panel is measured, because it must begin out of sight.
  const height = useRef(useWindowDimensions().height - dynamicTop - reservedBottom);
  const [translateY] = useState(() => new Animated.Value(startOffset(height.current)));
  const opening = useRef(0);

  const animateOpenFromBottom = useCallback(() => {
    const start = startOffset(height.current);
    translateY.setValue(start);
    opening.current = requestAnimationFrame(() =>
      glide(translateY, 0, getAnimationDurationForDistance(start), OPENING),
    );
  }, [translateY]);

  const animateClose = useCallback(
    (tab: RouteName) => {
      cancelAnimationFrame(opening.current);
      // A newer press interrupts this movement, so that only its own tab opens.
      glide(translateY, height.current, CLOSING_MS, CLOSING, () => {
        if (tab === Routes.KwiboWebViewPanelTrigger) {
          navigation.goBack();
        } else {
          navigation.navigate(Routes.MainAppSection, { screen: tab });
        }
      });
    },
    [translateY, navigation],
  );

  useEffect(() => {
    animateOpenFromBottom();
    return () => {
      cancelAnimationFrame(opening.current);
      translateY.stopAnimation();
    };
  }, [animateOpenFromBottom, translateY]);

  // Android asks the newest handler first. This one is added after the page's own, so the back key closes the
  // panel instead of going back within the page.
  useHardwareBackInFront(() => animateClose(Routes.KwiboWebViewPanelTrigger));

  return {
    containerAnimatedStyle: { transform: [{ translateY }] },
    reservedBottom,
    dynamicTop,
    animateClose,
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => {
      height.current = nativeEvent.layout.height || height.current;
    },
  };
};
