/*
 * Renders the texts about a check of the payee's name as a framed card, with the icon beside or
 * above them. Title, description and link each appear only if the given information has them. The
 * link opens a modal dialog that reuses the card's icon and gets the longer explanation. Presses
 * in the dialog come back through the same tracking callback as the card's own, with a flag that
 * tells the two apart. From the dialog the customer can also drop the transfer, which resets the
 * shared store before the navigation moves.
 */
import { useNavigation } from '@react-navigation/native';
import { Icon, Link, Modal, Title, Wrapper, palette } from '@zq/components';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { cutStackBackTo, openInTransfers, type StackNavigation } from '@/payments/common/navigation';
import { Routes } from '@/shared/navigation/routes';
import { useStores } from '@/shared/store/access';
import { DetailInformationVop } from './DetailInformationVop';
import { InformationDialogue } from './InformationDialogue';
import type { VopInformation } from './payeeInformation';

/**
 * Both flags only change the look: `isBlue` swaps the colours of the frame, and
 * `verticalInformation` stacks the icon above the texts.
 */
type Look = { isBlue?: boolean; verticalInformation?: boolean };

type Props = Look & {
  vopInformation: VopInformation;
  /** Runs at each press. `isInDialog` is true for a button of the dialog. */
  onTrackAction?: (action: string, isInDialog: boolean) => void;
  /** Runs when the dialog opens. */
  onTrackPage?: (isInDialog: boolean) => void;
};

/** Card about the verification of the payee's name (VOP). A link can open an explanation in a dialog. */
export const CardInformationVOP = ({
  vopInformation,
  verticalInformation = false,
  isBlue,
  onTrackAction,
  onTrackPage,
}: Props) => {
  const { icon, title, description, learnMore } = vopInformation;
  const { vupriStore } = useStores();
  const navigation = useNavigation<StackNavigation>();

  /** Gives up the transfer and opens the beneficiaries, where the customer can correct the name. */
  const openBeneficiaries = () => {
    // The store is reset first, then the stack is cut back, and only then does the new page open
    // on what is left of it.
    vupriStore.resetTransferWizard();
    vupriStore.forgetAccounts();
    cutStackBackTo(navigation, Routes.SelectTransferSource);
    openInTransfers(Routes.VupriManageBeneficiaries);
  };

  // Tracked with `false` because the link is on the card itself. Presses inside the dialog pass
  // through the wrapper below, which adds `true`.
  const explain = () => {
    onTrackAction?.('en-savoir-plus', false);
    Modal.show({
      uniqueID: 'informationModalVop',
      modalProps: { isVisible: true },
      modalKind: 'dialog',
      contentProps: { isCloseIconHidden: true },
      // The dialog's page is reported from the modal's own callback, apart from the press that was
      // reported above.
      onShowModal: () => onTrackPage?.(true),
      modalChildren: (
        <InformationDialogue
          icon={icon}
          learnMore={learnMore!}
          onTrackAction={(action) => onTrackAction?.(action, true)}
          onOpenBeneficiaries={openBeneficiaries}
        />
      ),
    });
  };

  // A stacked card gets a larger icon, 32 instead of 24, and its texts take no side margins
  // because nothing stands beside them.
  return (
    <StyledCardInformation isBlue={isBlue} verticalInformation={verticalInformation}>
      <Icon
        name={icon}
        size={verticalInformation ? 32 : 24}
        style={verticalInformation ? styles.above : undefined}
      />
      <View style={verticalInformation ? undefined : styles.beside}>
        {title && <Title kind="semi">{title}</Title>}
        {description && <DetailInformationVop data={description} />}
        {learnMore && <Link onPress={explain}>En savoir plus</Link>}
      </View>
    </StyledCardInformation>
  );
};

/** Frame for texts about the payee's name. */
export const StyledCardInformation = ({
  isBlue,
  verticalInformation,
  children,
}: Look & { children: ReactNode }) => (
  <Wrapper style={[styles.card, isBlue && styles.blue, !verticalInformation && styles.row]}>
    {children}
  </Wrapper>
);

/**
 * `blue` comes after `card` in the style array, so its border and background colours win.
 */
const styles = StyleSheet.create({
  card: {
    padding: 16,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: palette.grey450,
    backgroundColor: palette.faceWhite,
  },
  blue: { borderColor: palette.frenchBlue, backgroundColor: palette.lightBlue50 },
  row: { flexDirection: 'row' },
  above: { alignSelf: 'center', marginBottom: 8 },
  beside: { flex: 1, marginHorizontal: 16, gap: 8 },
});
