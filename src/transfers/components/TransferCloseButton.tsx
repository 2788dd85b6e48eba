/*
 * Draws the cross that leaves the transfer wizard and chooses the way out from the route's
 * parameters. With a `refSI` it opens the detail of that permanent transfer; without one it resets
 * the wizard's state and the navigation.
 */
import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { PressableIcon } from '@zq/components';
import { headerButtonStyle } from '@/navigation/header';
import { Routes } from '@/navigation/routes';
import { useStores } from '@/store/access';
import { openInTransfers, resetNavigation, type StackNavigation } from '../rules/navigation';

type Change = RouteProp<Record<string, { refSI?: string } | undefined>>;

/** The way out of the wizard; who changes an order returns to it. */
export const TransferCloseButton = () => {
  const navigation = useNavigation<StackNavigation>();
  const { vupriStore } = useStores();
  const refSI = useRoute<Change>().params?.refSI;

  const leave = () => {
    // An absent or empty `refSI` takes the second way. The first leaves the wizard's state in the
    // store untouched.
    if (refSI) {
      openInTransfers(Routes.PermanentTransferDetail, { refSI });
    } else {
      vupriStore.resetTransferWizard();
      resetNavigation(navigation);
    }
  };

  return (
    <PressableIcon
      icon="ico_close"
      kind="dark"
      accessibilityLabel="Retour aux types de virements"
      innerStyle={headerButtonStyle}
      onPress={leave}
    />
  );
};
