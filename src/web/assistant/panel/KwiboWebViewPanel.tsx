/*
 * Draws a layer over the whole screen in three parts: a header strip as high as the top inset, an
 * area in which the sheet slides, and a row of transparent buttons over the tab bar.
 * `useTabbarAnimations` supplies the sizes and the movement, and gets the measured height of the
 * area back through `onLayout`. A press on a button goes through `press` to `animateClose`, which
 * changes the route only once the sheet has moved down.
 */
import { HeaderBackground, SharedStatusBar, useComponentsTheme } from '@zq/components';
import { useEffect, useRef } from 'react';
import { Animated, Pressable, StyleSheet, View } from 'react-native';
import { useKwiboTabbarSettings } from '@/shared/assistant/useKwiboTabbarSettings';
import { Routes, type RouteName, type ScreenProps } from '@/shared/navigation/routes';
import { KwiboView } from '../KwiboView';
import { useTabbarAnimations } from './useTabbarAnimations';

/**
 * Panel with the assistant over the current screen. The tab bar stays visible, and its tabs can be pressed.
 */
export const KwiboWebViewPanel = ({
  navigation,
}: Pick<ScreenProps<typeof Routes.KwiboWebViewPanel>, 'navigation'>) => {
  const { kwibo, tabBar } = useComponentsTheme().components;
  const { label } = useKwiboTabbarSettings();
  const { containerAnimatedStyle, reservedBottom, dynamicTop, onLayout, animateClose } =
    useTabbarAnimations(navigation);
  // Until the first frame, the difference with `Date.now()` is -Infinity. That is below the limit,
  // so a press on the assistant's tab is ignored that early, too.
  const shownAt = useRef(Infinity);
  useEffect(() => {
    const frame = requestAnimationFrame(() => {
      shownAt.current = Date.now();
    });
    return () => cancelAnimationFrame(frame);
  }, []);

  // The other tabs aren't held back: a press on one of them closes the panel even 50 ms after it
  // appeared. On the assistant's tab, 50 ms is ignored and 300 ms closes.
  const press = (tab: RouteName) => {
    // After a double press on the assistant's tab, the second press lands here. It must not close the panel.
    const isSecondTouch =
      tab === Routes.KwiboWebViewPanelTrigger && Date.now() - shownAt.current < DOUBLE_PRESS_MS;
    if (!isSecondTouch) {
      animateClose(tab);
    }
  };

  // The outer area is measured because it stays still while the sheet inside it moves. It also
  // clips the sheet, which therefore disappears at the tab bar's edge instead of sliding over the
  // tabs.
  return (
    <View style={StyleSheet.absoluteFill} accessibilityViewIsModal>
      <HeaderBackground noFlex size={dynamicTop}>
        <SharedStatusBar kind="connected" />
      </HeaderBackground>
      <View
        style={[styles.area, { top: dynamicTop, bottom: reservedBottom }]}
        pointerEvents="box-none"
        onLayout={onLayout}
      >
        <Animated.View
          style={[styles.sheet, { backgroundColor: kwibo.backgroundColor }, containerAnimatedStyle]}
        >
          <KwiboView fromNavBar headerShown={false} shouldHandleSafeArea={false} />
          <View style={[styles.separator, { borderTopColor: tabBar.borderTopColor }]} />
        </Animated.View>
      </View>
      <View
        style={[styles.zones, { height: reservedBottom }]}
        pointerEvents="box-none"
        accessibilityRole="tablist"
      >
        {zones.map((tab) => {
          // This tab counts as selected while the panel is open, and a press on it goes back to
          // the screen below.
          const isAssistant = tab === Routes.KwiboWebViewPanelTrigger;
          return (
            <Pressable
              key={tab}
              style={styles.zone}
              accessibilityRole="tab"
              accessibilityLabel={isAssistant ? label : tab}
              aria-selected={isAssistant}
              onPress={() => press(tab)}
            />
          );
        })}
      </View>
    </View>
  );
};

const DOUBLE_PRESS_MS = 300;

/** Tabs of the bar. The panel has a transparent button over each of them. */
const zones: readonly RouteName[] = [
  Routes.Accueil,
  Routes.Virements,
  Routes.Cartes,
  Routes.KwiboWebViewPanelTrigger,
  Routes.Autres,
];

/**
 * The zones share the width equally: on a screen 400 wide, each of the five gets 80.
 */
const styles = StyleSheet.create({
  area: { position: 'absolute', left: 0, right: 0, overflow: 'hidden' },
  sheet: {
    flex: 1,
    overflow: 'hidden',
    zIndex: 1,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
  },
  separator: { borderTopWidth: 0.6, marginBottom: 8 },
  zones: { position: 'absolute', left: 0, right: 0, bottom: 0, flexDirection: 'row' },
  zone: { flex: 1 },
});
