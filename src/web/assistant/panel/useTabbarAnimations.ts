import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { Animated, BackHandler, Platform, useWindowDimensions, type LayoutChangeEvent } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Routes, type Navigation, type RouteName } from '@/shared/navigation/routes';
import { glide } from '../glide';
import { TAB_BAR_HEIGHT } from '../keyboardOffset';
import { CLOSING, CLOSING_MS, OPENING, getAnimationDurationForDistance, startOffset } from './panelMotion';

/** Lets the panel rise from the tab bar, and go down before whatever comes next. */
export const useTabbarAnimations = (navigation: Navigation) => {
  const insets = useSafeAreaInsets();
  const reservedBottom = TAB_BAR_HEIGHT + insets.bottom;
  const dynamicTop = insets.top;
  // Reckoned until it is measured: the panel has to begin out of sight.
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
      // A newer press takes over, and its tab alone opens.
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

  // The last handler to be added is the first to be asked: this one comes after the page's own.
  useFocusEffect(
    useCallback(() => {
      if (Platform.OS !== 'android') {
        return undefined;
      }
      const listener = BackHandler.addEventListener('hardwareBackPress', () => {
        animateClose(Routes.KwiboWebViewPanelTrigger);
        return true;
      });
      return () => listener.remove();
    }, [animateClose]),
  );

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
