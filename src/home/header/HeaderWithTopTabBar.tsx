import { BackgroundSafeAreaView, useComponentsTheme } from '@zq/components';
import { Animated, StyleSheet, View } from 'react-native';
import { AnimatedNavBar } from './AnimatedNavBar';
import { IconBar } from './IconBar';
import { useScrollAnimationHomeStyle } from './useScrollAnimationHomeStyle';

/** The header of the home screen; the icons make room for the tabs while the screen scrolls. */
export const HeaderWithTopTabBar = () => {
  const { backgroundColor } = useComponentsTheme().components.headerCommon.regular;
  const { animatedTopIconsStyle, animatedTopNavBarStyle } = useScrollAnimationHomeStyle();
  const row = [styles.row, { backgroundColor, borderBottomColor: backgroundColor }];
  return (
    <View style={styles.header}>
      <Animated.View style={[row, animatedTopIconsStyle]}>
        <IconBar />
      </Animated.View>
      <Animated.View style={[row, styles.joined, animatedTopNavBarStyle]}>
        <AnimatedNavBar />
      </Animated.View>
      <View style={styles.statusBand}>
        <BackgroundSafeAreaView edges={TOP} />
      </View>
    </View>
  );
};

const TOP = ['top'] as const;

const styles = StyleSheet.create({
  header: { pointerEvents: 'box-none' },
  row: { justifyContent: 'space-around', borderBottomWidth: 1 },
  // The rows overlap, or a hairline would show between them while they move.
  joined: { marginTop: -1 },
  statusBand: { position: 'absolute', top: 0, left: 0, right: 0 },
});
