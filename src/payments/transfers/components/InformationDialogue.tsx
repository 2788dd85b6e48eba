/*
 * Fills the modal that the card about the payee's name opens: icon, title, explanation and one or
 * two buttons. Each press is reported to the caller first, and then the modal closes itself
 * through its context. The move to the beneficiaries is left to a callback, so the dialog knows
 * nothing about navigation or the store.
 */
import {
  Button,
  ButtonLabel,
  CloseButton,
  Icon,
  Title,
  Wrapper,
  useModalContext,
  type IconName,
} from '@zq/components';
import { StyleSheet } from 'react-native';
import { DetailInformationVop } from './DetailInformationVop';
import type { VopInformation } from './payeeInformation';

type Props = {
  icon: IconName;
  learnMore: NonNullable<VopInformation['learnMore']>;
  onTrackAction: (action: string) => void;
  onOpenBeneficiaries: () => void;
};

/**
 * Dialog that explains how the bank compares names. It can lead to the beneficiaries, where the customer
 * corrects a name.
 */
export const InformationDialogue = ({ icon, learnMore, onTrackAction, onOpenBeneficiaries }: Props) => {
  // The modal's context supplies the way to close it, so this component has to be rendered inside
  // a modal.
  const { closeModal } = useModalContext();
  const { title, information, redirectToBeneficiary } = learnMore;

  // Shared by the cross at the top and the "Fermer" button, so both report the same action.
  const close = () => {
    onTrackAction('fermer');
    void closeModal();
  };

  // The closing isn't awaited, so the navigation starts without waiting for the dialog to be gone.
  const openBeneficiaries = () => {
    onTrackAction('liste-des-beneficiaires');
    void closeModal();
    onOpenBeneficiaries();
  };

  // "Fermer" is the primary button when it stands alone, and only an outline when the button to
  // the beneficiaries is above it.
  return (
    <Wrapper>
      <CloseButton onPress={close} />
      <Icon name={icon} size={48} style={styles.icon} />
      <Wrapper kind="regular">
        <Title kind="secondary" centered>
          {title}
        </Title>
      </Wrapper>
      <Wrapper kind="regular" marginHorizontal>
        <DetailInformationVop data={information} />
      </Wrapper>
      {redirectToBeneficiary && (
        <Wrapper kind="regular" centered>
          <Button accessibilityLabel="Liste des bénéficiaires" onPress={openBeneficiaries}>
            <ButtonLabel>Liste des bénéficiaires</ButtonLabel>
          </Button>
        </Wrapper>
      )}
      <Wrapper centered>
        <Button
          kind={redirectToBeneficiary ? 'dark-outline' : 'primary'}
          accessibilityLabel="Fermer"
          onPress={close}
        >
          <ButtonLabel>Fermer</ButtonLabel>
        </Button>
      </Wrapper>
    </Wrapper>
  );
};

const styles = StyleSheet.create({ icon: { alignSelf: 'center', marginBottom: 16 } });
