/*
 * Confirms a sent payment or request and offers two ways on: back to the hub or to the page of the
 * operation. Both buttons report the click first and navigate second, because losing the focus
 * clears the tunnel that the report reads. The caller supplies the texts, the target route and the
 * identifier.
 */
import { useFocusEffect, useNavigation } from '@react-navigation/native';
import {
  BETWEEN_THE_BARS,
  Button,
  ButtonLabel,
  Icon,
  Page,
  Paragraph,
  StyledReverseScrollView,
  Title,
} from '@zq/components';
import { useCallback } from 'react';
import { StyleSheet } from 'react-native';
import { Outcome } from '@/shared/navigation/Outcome';
import { Routes, type Navigation, type RouteName } from '@/shared/navigation/routes';
import type { Tunnel } from '../stores/TunnelStore';
import { useTunnelEvents } from './useTunnelEvents';

type Props = {
  tunnel: Tunnel;
  title: string;
  text: string;
  /** Button that opens the page of the payment or the request. */
  page: { button: string; eventName: string; route: RouteName };
  /**
   * Reaches the next page as a string, so 42 is passed on as "42". Without an identifier the page
   * receives an empty string.
   */
  idP2pRequest?: string | number;
};

/**
 * Success page of a tunnel. When the customer leaves it, the choices are cleared. What the order has changed
 * was already cleared when the bank answered, because the next page loads before this one is left.
 */
export const TunnelSuccess = ({ tunnel, title, text, page, idP2pRequest = '' }: Props) => {
  const { navigate } = useNavigation<Navigation>();
  const { trackClick, trackScreen } = useTunnelEvents(tunnel);

  // The cleanup also runs when a dependency changes, not only on leaving. `trackScreen` must
  // therefore keep its identity between renders, or the choices would be cleared while the page is
  // still open.
  useFocusEffect(
    useCallback(() => {
      trackScreen('WeroSuccess');
      return () => tunnel.clear();
    }, [tunnel, trackScreen]),
  );

  // Reports with the person and the amount still in the tunnel. After `navigate` they may be gone.
  const returnToHub = () => {
    trackClick('CLickWeroSuccess', 'clic-sur-retour-a-laccueil-wero');
    navigate(Routes.WeroHub);
  };
  const openPage = () => {
    trackClick('CLickWeroSuccess', page.eventName);
    navigate(page.route, { idP2pRequest: String(idP2pRequest) });
  };

  return (
    <Page forceInset={BETWEEN_THE_BARS}>
      <StyledReverseScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <Icon name="ico_messageValidationIcon" size={64} />
        <Outcome style={styles.outcome}>
          <Title kind="secondary" centered>
            {title}
          </Title>
          <Paragraph centered>{text}</Paragraph>
        </Outcome>
        <Button accessibilityLabel={RETURN} onPress={returnToHub}>
          <ButtonLabel>{RETURN}</ButtonLabel>
        </Button>
        <Button kind="dark-outline" accessibilityLabel={page.button} onPress={openPage}>
          <ButtonLabel>{page.button}</ButtonLabel>
        </Button>
      </StyledReverseScrollView>
    </Page>
  );
};

/**
 * Serves as both the visible text and the name for screen readers, so the two cannot drift apart.
 */
const RETURN = 'Retour à l’accueil Wero';

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 16, paddingHorizontal: 16, paddingTop: 32, paddingBottom: 24 },
  outcome: { gap: 16, marginBottom: 16 },
});
