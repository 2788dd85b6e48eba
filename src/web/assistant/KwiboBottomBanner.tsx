/*
 * Shows a card above the tab bar while the store's flag is set. The flag decides whether the card
 * exists, and the shared motion from `bannerMotion` decides where it is, so a hidden banner slides
 * out before it is removed. Pressing the field opens the assistant and pressing the cross
 * dismisses the banner; both report the press first.
 */
import { Icon, Paragraph, Touchable, useComponentsTheme } from '@zq/components';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { Animated, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Clicks } from '@/shared/analytics';
import { trackClickHere } from '@/shared/analytics/trackClickHere';
import { useStores } from '@/shared/store/access';
import { useKwiboBannerAnimationConfig } from './bannerMotion';
import { KwiboInputMask } from './KwiboInputMask';
import { dismissBanner, openAssistant } from './openAssistant';

/** Banner above the tab bar. It invites the customer to ask the assistant a question. */
export const KwiboBottomBanner = observer(({ tabBarHeight }: { tabBarHeight: number }) =>
  useStores().kwiboStore.isBottomBannerVisible ? (
    <View style={[styles.frame, { bottom: tabBarHeight }]} pointerEvents="box-none">
      <Card />
    </View>
  ) : null,
);

/**
 * Mounted only while the banner is visible, so the height is measured afresh each time the banner
 * returns.
 */
const Card = () => {
  const { kwibo } = useComponentsTheme().components;
  // Until the card is measured, the height of the window keeps it out of sight.
  const [height, setHeight] = useState(useWindowDimensions().height);
  // The hidden position is the card's height plus 24, but at least 144. A card of 200 moves down
  // by 224, one of 100 by 144.
  const { bannerContentStyle } = useKwiboBannerAnimationConfig(height);

  const ask = () => {
    trackPress('poser-une-question');
    openAssistant();
  };

  const dismiss = () => {
    trackPress('croix');
    dismissBanner();
  };

  return (
    <Animated.View
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      style={[
        styles.card,
        { backgroundColor: kwibo.backgroundColor, shadowColor: kwibo.patrimoineDark },
        bannerContentStyle,
      ]}
    >
      <View style={styles.top}>
        <Paragraph kind="mediumBold" style={[styles.title, { color: kwibo.patrimoineDark }]}>
          Que puis-je faire pour vous ?
        </Paragraph>
        <Touchable accessibilityLabel="Masquer Kwibo" hitSlop={10} style={styles.cross} onPress={dismiss}>
          <Icon name="ico_close" size={20} />
        </Touchable>
      </View>
      <KwiboInputMask onPress={ask} />
    </Animated.View>
  );
};

/**
 * Both buttons send the same event, and only `cta` tells them apart.
 */
const trackPress = (cta: string) => trackClickHere(Clicks.HomePageKwiboBanner, { cta });

/**
 * The frame spans the area from the top of its parent to the tab bar and clips the card there, so
 * the card doesn't slide over the tabs. As the frame covers the screen, it needs `box-none` to let
 * touches beside the card through.
 */
const styles = StyleSheet.create({
  frame: { position: 'absolute', top: 0, left: 0, right: 0, overflow: 'hidden', justifyContent: 'flex-end' },
  card: {
    padding: 16,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    shadowOpacity: 0.1,
    shadowRadius: 10,
    shadowOffset: { width: 0, height: -2 },
    elevation: 6,
  },
  top: { flexDirection: 'row', justifyContent: 'space-between', marginBottom: 12 },
  title: { flexShrink: 1 },
  cross: { height: 24, justifyContent: 'center' },
});
