/*
 * Shows one of two looks for the same action: report the click, then open the assistant. The
 * remote configuration is asked at each render, under a different key for customers of the private
 * bank. Whichever look is drawn sits in `FadeIn`, which starts transparent each time it is
 * mounted.
 */
import { Icon } from '@zq/components';
import { ReactNavigationHelper } from '@zq/core';
import { observer } from 'mobx-react-lite';
import { useEffect, useState, type ReactNode } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';
import { Clicks, type ClickKey } from '@/shared/analytics';
import { trackClickHere } from '@/shared/analytics/trackClickHere';
import { useIsPBUser } from '@/shared/customer/privateBank';
import { Routes } from '@/shared/navigation/routes';
import { remoteConfig } from '@/shared/remote-config';
import { glide } from '@/web/assistant/glide';
import { KwiboInputMask } from '@/web/assistant/KwiboInputMask';
import { getTextKwibo } from './getTextKwibo';
import { TileWithIcon } from './TileWithIcon';

type ChatBotButtonProps = {
  /** "field" looks like a text field for a question. */
  kind: 'tile' | 'field';
  /**
   * Only goes into the analytics, as the text "true" or "false". It doesn't affect whether the
   * button appears.
   */
  isJaugeConfigurable: boolean;
};

/**
 * Button that opens the assistant. It only appears if the remote configuration offers the assistant to this
 * customer.
 */
export const ChatBotButton = observer(({ kind, isJaugeConfigurable }: ChatBotButtonProps) => {
  // This hook has to stay above the early return, because React needs the same hooks in the same
  // order at each render.
  const [isPBUser] = useIsPBUser();
  if (!remoteConfig.getBoolean(isPBUser ? 'display_kwibo_for_private_bank' : 'jauge_kwibo_enabled')) {
    return null;
  }

  // Returns the handler instead of running it, so each look can bind its own click and extra
  // values while rendering.
  const open = (click: ClickKey, values?: { cta: string }) => () => {
    trackClickHere(click, { configurationPageJauge: String(isJaugeConfigurable), ...values });
    ReactNavigationHelper.navigate(Routes.Kwibo);
  };

  return (
    <FadeIn>
      {kind === 'tile' ? (
        <TileWithIcon
          text="Posez-moi une question"
          subText={getTextKwibo()}
          renderIcon={renderRobot}
          onPress={open(Clicks.GaugeChatBot)}
        />
      ) : (
        <KwiboInputMask
          style={styles.field}
          onPress={open(Clicks.GaugeKwiboBanner, { cta: 'poser-une-question' })}
        />
      )}
    </FadeIn>
  );
});

const renderRobot = () => <Icon name="img_kwibo_robot" style={styles.robot} />;

const FADE_IN_MS = 300;

const FadeIn = ({ children }: { children: ReactNode }) => {
  // The initialiser function creates the animated value once. A new value at each render would set
  // the opacity back to 0 and start the 300 ms again.
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => glide(opacity, 1, FADE_IN_MS, Easing.inOut(Easing.ease)), [opacity]);
  return <Animated.View style={{ opacity }}>{children}</Animated.View>;
};

const styles = StyleSheet.create({
  robot: { width: 49, height: 40 },
  field: { marginHorizontal: 16, marginBottom: 16 },
});
