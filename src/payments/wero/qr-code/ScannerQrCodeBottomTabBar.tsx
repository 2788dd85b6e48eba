/*
 * Draws the tabs in a floating bar with an indicator that slides to the selected one. A press is
 * first announced as a `tabPress` event, which runs the listeners of the tab, and then changes the
 * tab unless it is already selected or a listener prevented it. The navigator's new index then
 * moves the indicator.
 */
import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { TabBarIndicator, palette } from '@zq/components';
import { useReducedMotion } from '@zq/platform';
import { useEffect, useRef } from 'react';
import { Animated, Platform, StyleSheet, View } from 'react-native';
import { ScannerQrCodeTabBarItem } from './ScannerQrCodeTabBarItem';

const TAB_WIDTH = 105;
const HEIGHT = 48;
/**
 * Gap below the bar, and again above it in `BAR_ROOM`: 48 + 2 × 16 = 80. The bottom inset isn't
 * part of that sum, though the bar adds it to its own position.
 */
const DISTANCE = 16;

/** Height that the bar covers at the bottom of a screen. */
export const BAR_ROOM = HEIGHT + 2 * DISTANCE;

/** Tab bar that floats over the content of both tabs. */
export const ScannerQrCodeBottomTabBar = ({ state, descriptors, navigation, insets }: BottomTabBarProps) => {
  // Starts at the current tab, so the indicator doesn't slide in at the first render.
  const place = useRef(new Animated.Value(state.index * TAB_WIDTH)).current;
  const isMotionReduced = useReducedMotion();
  // Index 1 moves the indicator to 105. With reduced motion it gets there without a slide.
  useEffect(() => {
    Animated.timing(place, {
      toValue: state.index * TAB_WIDTH,
      duration: isMotionReduced ? 0 : 200,
      useNativeDriver: Platform.OS !== 'web',
    }).start();
  }, [place, state.index, isMotionReduced]);

  return (
    <View role="tablist" style={[styles.bar, { bottom: insets.bottom + DISTANCE }]}>
      <TabBarIndicator
        width={TAB_WIDTH}
        height={HEIGHT - 2}
        animatedStyle={{ marginLeft: 0, transform: [{ translateX: place }] }}
      />
      {state.routes.map(({ key, name, params }, index) => {
        // `tabBarLabel` may also be a function, in which case the title is used, or else the name
        // of the route.
        const { tabBarLabel, title = name } = descriptors[key].options;
        const isSelected = index === state.index;
        const press = () => {
          const event = navigation.emit({ type: 'tabPress', target: key, canPreventDefault: true });
          if (!isSelected && !event.defaultPrevented) {
            // Keeps the parameters. They contain the function that receives the scanned QR code.
            navigation.navigate(name, params);
          }
        };
        return (
          <ScannerQrCodeTabBarItem
            key={key}
            title={typeof tabBarLabel === 'string' ? tabBarLabel : title}
            isSelected={isSelected}
            onPress={press}
          />
        );
      })}
    </View>
  );
};

/**
 * The width of 210 fits two tabs; a third would need a wider bar.
 */
const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    alignSelf: 'center',
    flexDirection: 'row',
    width: 2 * TAB_WIDTH,
    height: HEIGHT,
    borderWidth: 1,
    borderRadius: 30,
    borderColor: palette.grey400,
    backgroundColor: palette.faceWhite,
  },
});
