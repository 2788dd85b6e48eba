/*
 * Shows a dialog that offers the tour when the hub gains focus, unless a stored flag says
 * otherwise. The dialog leads to one of two paths: closing it sets the flag at once, while
 * accepting it starts the tour, whose `stop` event sets the flag later. Leaving the hub removes
 * the dialog through the cleanup of the focus effect.
 */
import { useFocusEffect } from '@react-navigation/native';
import {
  Button,
  ButtonLabel,
  CloseButton,
  Modal,
  Paragraph,
  Title,
  Wrapper,
  useContextualHelpContext,
  useModalContext,
} from '@zq/components';
import { storage } from '@zq/core';
import { useLatest } from '@zq/platform';
import { useCallback, useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { sendTrackClick, sendTrackScreen } from '../tracking';
import { WELCOM_APP_TOUR } from './tourSteps';
import { usePendingCount } from './useWeroPendingMoneyRequest';

const PLAYED = 'newWeroTourAlreadyPlayed';
/**
 * Used both to show the dialog and to remove it, so the two calls must share it.
 */
const ID = 'pop_in_AppTour_Wero';
const EVENT = 'popin-onboarding::commencez-avec-wero';

/** Offers the tour of the hub at each visit, until the customer has closed the offer or a tour has ended. */
export const useWeroContextualHelp = (): void => {
  const { initOnboarding, startOnboarding, clearOnboarding, hasOnboardingOnScreen, copilotEvents } =
    useContextualHelpContext();
  const { setModalSettings, closeModal } = useModalContext();
  const nbItems = usePendingCount();

  // Common end of the paths: the cross, a dismissal of the dialog and the `stop` event of a tour.
  const finish = useCallback(() => {
    storage.Global.setItem(PLAYED, true);
    clearOnboarding();
  }, [clearOnboarding]);
  // Listens while a tour is on screen. What `on` returns is handed to React as the cleanup of the
  // effect.
  useEffect(
    () => (hasOnboardingOnScreen ? copilotEvents?.on('stop', finish) : undefined),
    [hasOnboardingOnScreen, copilotEvents, finish],
  );

  const click = (button: string) =>
    sendTrackClick('ClickWeroAppTour', { eventName: `${EVENT}::clic-sur-${button}`, nbItems });
  const close = () => {
    click('fermer');
    closeModal().then(finish);
  };
  // Starts the tour once the dialog has closed. The flag is left alone here, because `finish` sets
  // it when the tour stops.
  const discover = () => {
    click('decouvrir-la-page');
    closeModal().then(startOnboarding);
  };

  /** Shows the offer. Returns a function that removes it, and ends the tour, when the customer leaves. */
  const offer = () => {
    // Without a dialog there is nothing to clean up, hence no function.
    if (storage.Global.getItem(PLAYED, false)) {
      return undefined;
    }
    const end = initOnboarding(WELCOM_APP_TOUR);
    sendTrackScreen('WeroAppTour', { eventName: EVENT });
    // The dialog keeps the callbacks of the render that offered it, so its click events carry the
    // `nbItems` known at that moment.
    setModalSettings({
      uniqueID: ID,
      modalKind: 'dialog',
      modalProps: { isVisible: true },
      modalChildren: <Offer onClose={close} onDiscover={discover} />,
      onUserClose: finish,
    });
    return () => {
      Modal.close(ID);
      end();
    };
  };
  // A ref, because a tour under way renders this component again. Otherwise the effect would offer the tour
  // once more.
  const latest = useLatest(offer);
  useFocusEffect(useCallback(() => latest.current(), [latest]));
};

const DISCOVER = 'Découvrir le service';

const Offer = ({ onClose, onDiscover }: { onClose: () => void; onDiscover: () => void }) => (
  <>
    <CloseButton onPress={onClose} innerStyle={styles.close} />
    <Wrapper kind="regular" centered>
      <Title kind="secondary" centered>
        Commencez avec Wero
      </Title>
    </Wrapper>
    <Wrapper kind="regular" centered>
      <Paragraph centered>Découvrez les différentes fonctionnalités de votre nouveau service.</Paragraph>
    </Wrapper>
    <Wrapper centered>
      <Button kind="primary" accessibilityLabel={DISCOVER} onPress={onDiscover}>
        <ButtonLabel>{DISCOVER}</ButtonLabel>
      </Button>
    </Wrapper>
  </>
);

const styles = StyleSheet.create({ close: { marginBottom: 0 } });
