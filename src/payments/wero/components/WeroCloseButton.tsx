/*
 * Puts a cross in the header that opens a dialog before anything is lost. Confirming cuts the
 * navigation stack back and then resets the Wero tunnel in the root store; going back only reports
 * the click. Each press and the dialog itself are reported.
 */
import { CommonActions, useNavigation } from '@react-navigation/native';
import { PressableIcon, showDialogModal } from '@zq/components';
import type { StackNavigation } from '@/payments/common/navigation';
import { headerButtonStyle } from '@/shared/navigation/header';
import { useStores } from '@/shared/store/access';
import { sendTrackClick, sendTrackScreen } from '../tracking';
import { upToEntry } from '../tunnelStack';

/** Cross in the header of a step. It asks first, then closes the tunnel. */
export const WeroCloseButton = () => {
  const navigation = useNavigation<StackNavigation>();
  const rootStore = useStores();

  const abandon = () => {
    sendTrackClick('ClickWeroPopinHeader', { eventName: 'popin-abandon::clic-sur-abandonner-la-saisie' });
    // The function form receives the stack as it is at the moment of confirming, not as it was
    // when the button was drawn.
    navigation.dispatch((state) => {
      const routes = upToEntry(state.routes);
      // The index must follow the shortened list: with two routes left it becomes 1. The old index
      // could point past the end.
      return CommonActions.reset({ ...state, routes, index: routes.length - 1 });
    });
    // Clears the choices once the recap has closed. An open recap without choices would open the hub.
    rootStore.resetTunnelWero();
  };

  const ask = () => {
    sendTrackClick('ClickWeroHeader', { eventName: 'clic-sur-fermer' });
    showDialogModal({
      message: 'Voulez-vous vraiment abandonner la saisie de votre opération Wero ?',
      // Reported by the dialog when it shows, separately from the click on the cross.
      onTrackEventShowModal: () => sendTrackScreen('WeroHeaderPopin', { eventName: 'popin-abandon' }),
      primaryButton: { text: 'Abandonner', onPress: abandon },
      secondaryButton: {
        text: 'Revenir à la saisie',
        onPress: () =>
          sendTrackClick('ClickWeroPopinHeader', {
            eventName: 'popin-abandon::clic-sur-revenir-a-la-saisie',
          }),
      },
    });
  };

  return (
    <PressableIcon
      icon="ico_close"
      kind="dark"
      accessibilityLabel="Retour aux types de virements"
      innerStyle={headerButtonStyle}
      onPress={ask}
    />
  );
};
