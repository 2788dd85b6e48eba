import { Animated, StyleSheet } from 'react-native';
import { LogoutButton } from '@/authentication/logout/LogoutButton';
import { ICON_BAR_HEIGHT } from './measures';
import { useScrollAnimationHomeStyle } from './useScrollAnimationHomeStyle';

export const IconBar = () => {
  const { animatedStylesOpacity } = useScrollAnimationHomeStyle();
  return (
    <Animated.View style={[styles.bar, animatedStylesOpacity]} accessibilityLabel="Synthèse des comptes">
      <LogoutButton analyticClickName="AccueilLogout" />
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  bar: {
    height: ICON_BAR_HEIGHT,
    flexDirection: 'row',
    justifyContent: 'flex-end',
    alignItems: 'center',
    columnGap: 24,
  },
});
