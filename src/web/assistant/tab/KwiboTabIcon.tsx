/*
 * Chooses between two forms of the assistant's tab icon: the moving bubble, or a still icon that
 * takes the tab's colour and can carry a badge. The badge follows the store, and isn't drawn on
 * the moving form.
 */
import { Icon, palette, useComponentsTheme, type Picture } from '@zq/components';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View, type ColorValue } from 'react-native';
import { lazyPiece } from '@/shared/navigation/lazyScreen';
import { useStores } from '@/shared/store/access';

type Props = {
  color: ColorValue;
  /** True until the customer has opened the assistant once. Until then, its icon is animated. */
  isKwiboIconFirstMicroInteraction: boolean;
};

/**
 * The animation's module is imported on demand, so the still icon can be shown without it.
 */
const SpeakingIcon = lazyPiece(() => import('./SpeakingIcon').then((module) => module.SpeakingIcon));

export const KwiboTabIcon = observer(({ color, isKwiboIconFirstMicroInteraction }: Props) => {
  const { isBadgeActive } = useStores().kwiboStore;
  return isKwiboIconFirstMicroInteraction ? (
    <View style={styles.animation}>
      <SpeakingIcon />
    </View>
  ) : (
    <View>
      <Icon name="ico_kwibo" color={color} size={24} />
      {isBadgeActive && <KwiboBadge />}
    </View>
  );
});

const KwiboBadge = () => (
  <Icon
    name={dot}
    color={useComponentsTheme().components.tabBar.activeTintColor}
    style={styles.badge}
    testID="kwibo-badge"
  />
);

/**
 * The radius of 3.5 and the outer half of the line, 0.5, make 4, so the dot just fills its box of
 * 8.
 */
const dot: Picture = {
  viewBox: '0 0 8 8',
  color: palette.redZQPrimary,
  shapes: [
    ['circle', { cx: 4, cy: 4, r: 3.5, fill: 'currentColor', stroke: palette.faceWhite, strokeWidth: 1 }],
  ],
};

/**
 * Half of the badge's width sticks out to the right of the icon.
 */
const styles = StyleSheet.create({
  animation: { width: 33, height: 33 },
  badge: { position: 'absolute', top: 0, right: -4, width: 8, height: 8 },
});
