/*
 * Shows a notice with a button that leads to the page for finishing the enrolment. With a single
 * pass the button goes there directly; with several it first opens a panel in which the device is
 * chosen. Both ways end in finish, which builds the address from the card's alias and the chosen
 * pass and hands it to onPress.
 */
import {
  Button,
  ButtonLabel,
  DisabledCalque,
  Paragraph,
  Tile,
  Wrapper,
  cardSheetPanel,
  useModalContext,
} from '@zq/components';
import { StyleSheet, View } from 'react-native';
import { openPanel } from '@/shared/presence/openPanel';
import { getUrlEnrolement } from '../addresses';
import type { Card } from '../model';
import { isCardDisabled } from '../rules';
import type { PendingPass } from '../services';
import { DrawerEnrolmentApple } from './DrawerEnrolmentApple';

type Props = {
  card: Card;
  /** Contains at least one pass. */
  pendingApplePassInfo: readonly PendingPass[];
  /** Receives the page on which the customer continues. */
  onPress: (link: string) => void;
};

/** Notice that the customer hasn't finished adding the card to the phone's wallet. */
export const CardEnrolmentApple = ({ card, pendingApplePassInfo, onPress }: Props) => {
  const { closeModal } = useModalContext();
  // The list must not be empty: first would then be undefined, and reading its device name on the
  // next line would throw.
  const [first, ...others] = pendingApplePassInfo;
  // One pass on "iPhone" gives " sur votre iPhone". With two passes the name is left out, since
  // the notice then stands for both.
  const device = others.length === 0 ? ` sur votre ${first.deviceName}` : '';

  const finish = ({ passSerialNumber, deviceName }: PendingPass) =>
    onPress(getUrlEnrolement({ aliasCarte: card.aliasCarte, passSerialNumber, device: deviceName }));

  const choose = () =>
    openPanel({
      uniqueID: 'PRI_CardEnrolmentApple',
      contentProps: cardSheetPanel,
      modalChildren: (
        <DrawerEnrolmentApple
          pendingApplePassInfo={pendingApplePassInfo}
          closeModal={() => void closeModal()}
          onPress={(pass) => {
            // The closing isn't awaited, so finish runs at once with the pass that the panel
            // handed over.
            void closeModal();
            finish(pass);
          }}
        />
      ),
    });

  // The last View fills the whole notice in order to place the layer over it. With box-none that
  // View takes no touches itself, so the button below still works when no layer is shown.
  return (
    <Wrapper marginHorizontal kind="regular">
      <Tile innerStyle={styles.notice}>
        <Paragraph kind="medium" centered>
          {`L'ajout de votre carte à l'application Cartes d'Apple${device} est en attente de validation`}
        </Paragraph>
        <Button
          size="small"
          accessibilityLabel="Finaliser"
          onPress={() => (others.length === 0 ? finish(first) : choose())}
        >
          <ButtonLabel>Finaliser</ButtonLabel>
        </Button>
      </Tile>
      <View style={StyleSheet.absoluteFill} pointerEvents="box-none">
        <DisabledCalque isVisible={isCardDisabled(card)} />
      </View>
    </Wrapper>
  );
};

const styles = StyleSheet.create({ notice: { flexDirection: 'column', alignItems: 'center', gap: 16 } });
