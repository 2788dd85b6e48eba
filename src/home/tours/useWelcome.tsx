/*
 * Connects the answers to the welcome dialog with the guided tour. Opening it first prepares the
 * steps, then shows the modal. Accepting starts the prepared tour, while declining marks it as
 * seen and clears the steps. Both buttons wait for the modal to close before they act on the tour.
 */
import {
  Button,
  ButtonLabel,
  CloseButton,
  Icon,
  Modal,
  Paragraph,
  Title,
  Wrapper,
  useContextualHelpContext,
  useModalContext,
} from '@zq/components';
import { StyleSheet } from 'react-native';
import { getLogoZQ } from '@/security/authentication/headers/getLogoZQ';
import { AnalyticsService, type ClickKey } from '@/shared/analytics';
import { useKwiboTabbarSettings } from '@/shared/assistant/useKwiboTabbarSettings';
import { Routes } from '@/shared/navigation/routes';
import { settleTour } from './dueTour';
import { freshInstallSteps } from './steps';

/**
 * Returns a function that opens a dialog for new customers, which offers the tour. That function returns
 * another one, which closes the dialog and the tour. A customer who closes the dialog isn't asked again.
 */
export const useWelcome = () => {
  const { enabled } = useKwiboTabbarSettings();
  const { initOnboarding, startOnboarding, clearOnboarding } = useContextualHelpContext();
  const { setModalSettings, closeModal } = useModalContext();

  // Serves the close button and the modal's `onUserClose`. The stored flag keeps `useDueTour` from
  // returning "accueil" again.
  const decline = () => {
    settleTour.accueil();
    clearOnboarding();
  };
  const close = () => {
    track('ApptourStartPopinClose');
    closeModal().then(decline);
  };
  // Doesn't mark the tour as seen: `useEndOfTour` does that when the tour stops.
  const discover = () =>
    closeModal().then(() => {
      track('ApptourStartPopinDecouvrir');
      startOnboarding();
    });

  return () => {
    // Must come before the dialog, because `discover` only starts what has been prepared here. The
    // steps follow the value of `enabled` at this moment.
    const end = initOnboarding(freshInstallSteps(enabled));
    setModalSettings({
      uniqueID: ID,
      modalKind: 'dialog',
      modalProps: { isVisible: true },
      modalChildren: <Welcome onClose={close} onDiscover={discover} />,
      onUserClose: decline,
    });
    void AnalyticsService.trackScreen('ApptourStartPopin');
    // `HomeTours` hands this to its focus effect, so it runs when the page loses focus. It doesn't
    // settle the tour itself.
    return () => {
      Modal.close(ID);
      end();
    };
  };
};

/**
 * Opening and closing must use the same identifier, or the cleanup would miss this dialog.
 */
const ID = 'pop_in_AppTour_Accueil';

const track = (click: ClickKey) => void AnalyticsService.trackClick(click, Routes.Accueil);

const Welcome = ({ onClose, onDiscover }: { onClose: () => void; onDiscover: () => void }) => (
  <>
    <CloseButton onPress={onClose} innerStyle={styles.close} />
    <Icon name={getLogoZQ()} size={60} style={styles.logo} />
    <Wrapper kind="regular" centered>
      <Title kind="secondary" centered>
        Bienvenue sur Z'Idade ZQ
      </Title>
    </Wrapper>
    <Wrapper kind="regular" centered>
      <Paragraph centered>Voulez-vous découvrir toutes les fonctionnalités de votre banque ?</Paragraph>
    </Wrapper>
    <Wrapper centered>
      <Button kind="primary" accessibilityLabel="Découvrir Z'Idade" onPress={onDiscover}>
        <ButtonLabel>Découvrir Z'Idade</ButtonLabel>
      </Button>
    </Wrapper>
  </>
);

const styles = StyleSheet.create({ close: { marginBottom: 0 }, logo: { alignSelf: 'center', margin: 8 } });
