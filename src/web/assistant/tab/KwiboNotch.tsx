/*
 * Draws a small triangle that hangs from the top edge of its parent, centred, while the store says
 * that the banner is visible. The outer component only observes the store. The inner one is
 * mounted with the banner, so its theme and animation hooks run only during that time.
 */
import { Icon, useComponentsTheme } from '@zq/components';
import { observer } from 'mobx-react-lite';
import { useMemo } from 'react';
import { Animated, Platform, StyleSheet } from 'react-native';
import { useStores } from '@/shared/store/access';
import { useKwiboBannerAnimationConfig } from '../bannerMotion';

/** Notch in the upper border of the tab bar. While the banner is shown, it points at the assistant's tab. */
export const KwiboNotch = observer(() => {
  const { isBottomBannerVisible } = useStores().kwiboStore;
  return isBottomBannerVisible ? <Notch /> : null;
});

const Notch = () => {
  const { headerCommon, kwibo } = useComponentsTheme().components;
  const { notchStyle } = useKwiboBannerAnimationConfig();
  const fill = headerCommon.light.backgroundColor;
  const color = kwibo.notcheColor;
  // The picture stays the same object until a colour changes. Only the two slanting sides get a
  // line, so the triangle stays open at the top.
  const picture = useMemo(() => {
    const side = { strokeWidth: 1.2, strokeLinecap: 'butt', strokeLinejoin: 'miter' };
    return {
      viewBox: '0 0 26 11.2',
      color,
      shapes: [
        ['path', { d: 'M0.6 0.6L13 10L25.4 0.6z', fill, stroke: 'none' }],
        ['path', { d: 'M0.6 1.6L13 10', ...side }],
        ['path', { d: 'M25.4 1.6L13 10', ...side }],
      ],
    } as const;
  }, [fill, color]);

  return (
    <Animated.View style={[styles.layer, notchStyle]} pointerEvents="none">
      <Icon name={picture} style={styles.notch} />
    </Animated.View>
  );
};

/**
 * The notch is 11.2 high, so it reaches 1.2 below the parent's top edge, or 0.7 on Android.
 */
const styles = StyleSheet.create({
  layer: {
    position: 'absolute',
    top: Platform.OS === 'android' ? -10.5 : -10,
    left: 0,
    right: 0,
    alignItems: 'center',
    zIndex: 9,
  },
  notch: { width: 26, height: 11.2 },
});
