import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { Animated, Easing } from 'react-native';
import { canDisplayKwiboBanner, isDismissedInThisSession } from '@/shared/assistant/bannerRules';
import type { ScrollDirection } from '@/shared/scroll/scrollRules';
import { rootStore } from '@/shared/store/access';
import { glide } from './glide';

const DEFAULT_BANNER_HEIGHT = 120;
const BANNER_HIDE_EXTRA_OFFSET = 24;
const HIDDEN = DEFAULT_BANNER_HEIGHT + BANNER_HIDE_EXTRA_OFFSET;
const SHOW_TRANSLATE_DURATION_MS = 420;
const HIDE_TRANSLATE_DURATION_MS = 400;
const NOTCH_FADE_MS = 310;

/** Movement shared by the banner's card and by the notch that points at the assistant's tab. */
class BannerMotion {
  readonly offset = new Animated.Value(HIDDEN);
  readonly notchOpacity = new Animated.Value(0);
  /**
   * Runs once the dismissed banner is out of sight, even if another call of `hide` interrupts the movement.
   */
  private afterDismissal?: () => void;

  show = (): void => {
    const { kwiboStore } = rootStore();
    if (!kwiboStore.isBottomBannerVisible) {
      this.afterDismissal = undefined;
      this.offset.setValue(HIDDEN);
      this.notchOpacity.setValue(0);
      kwiboStore.setBottomBannerVisibility(true);
    }
    if (!this.afterDismissal) {
      const easing = Easing.out(Easing.cubic);
      glide(this.notchOpacity, 1, NOTCH_FADE_MS, easing);
      glide(this.offset, 0, SHOW_TRANSLATE_DURATION_MS, easing);
    }
  };

  hide = (onEnd?: () => void): void => {
    const { kwiboStore } = rootStore();
    if (!kwiboStore.isBottomBannerVisible) {
      return;
    }
    this.afterDismissal ??= onEnd;
    const easing = Easing.in(Easing.cubic);
    glide(this.notchOpacity, 0, NOTCH_FADE_MS, easing);
    glide(this.offset, HIDDEN, HIDE_TRANSLATE_DURATION_MS, easing, () => {
      // The banner is already gone if the customer has signed out or opened the panel.
      if (kwiboStore.isBottomBannerVisible) {
        kwiboStore.setBottomBannerVisibility(false);
        this.afterDismissal?.();
      }
      this.afterDismissal = undefined;
    });
  };
}

let motion: BannerMotion | undefined;

export const bannerControls = (): BannerMotion => (motion ??= new BannerMotion());

/**
 * Returns the animated styles of the card and the notch. The higher the card, the further it moves to be
 * hidden.
 */
export const useKwiboBannerAnimationConfig = (cardHeight = 0) => {
  const { offset, notchOpacity } = bannerControls();
  const translateY = offset.interpolate({
    inputRange: [0, HIDDEN],
    outputRange: [0, Math.max(HIDDEN, cardHeight + BANNER_HIDE_EXTRA_OFFSET)],
  });
  return {
    bannerContentStyle: { transform: [{ translateY }] },
    notchStyle: { opacity: notchOpacity },
  };
};

/**
 * Shows the banner when the customer opens the home page or scrolls up. Hides it when they scroll down or
 * leave.
 */
export const useKwiboBannerAnimation = (direction: ScrollDirection): void => {
  const navigation = useNavigation();
  useFocusEffect(
    useCallback(() => {
      offerBanner();
      return () => bannerControls().hide();
    }, []),
  );

  useEffect(() => {
    // A list can still report a movement when another page is there. An iPhone does so each time a list leaves.
    if (direction === 'up' && navigation.isFocused()) {
      offerBanner();
    } else if (direction === 'down') {
      bannerControls().hide();
    }
  }, [direction, navigation]);
};

const offerBanner = () => {
  if (canDisplayKwiboBanner() && !isDismissedInThisSession()) {
    bannerControls().show();
  }
};
