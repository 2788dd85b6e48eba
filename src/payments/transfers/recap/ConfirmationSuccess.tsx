/*
 * Lays out the final page of a transfer from a ready-made summary, optional advice about the
 * payee's name and a set of callbacks. It does no navigation or tracking itself: the caller
 * decides both in the callbacks. Its one effect is to reset the shared stores on focus, so callers
 * have to pass in what they still need instead of reading it from there later.
 */
import { useFocusEffect } from '@react-navigation/native';
import {
  Button,
  ButtonIcon,
  ButtonLabel,
  Icon,
  Page,
  SharedStatusBar,
  StyledReverseScrollView,
  Title,
  Wrapper,
  type ButtonProps,
  type IconName,
} from '@zq/components';
import { StyleSheet, View } from 'react-native';
import { useStores } from '@/shared/store/access';
import { StyledCardInformation } from '../components/CardInformationVOP';
import { DetailInformationVop } from '../components/DetailInformationVop';
import type { VopInformation } from '../components/payeeInformation';
import { SuccessMessage } from './successMessages';
import type { SuccessSummary } from './successSummary';

/**
 * Leaving out a callback is how a caller removes a button: `TransferSuccessScreen` passes no
 * `onGoToHome`, so "Retour à l'accueil" is absent there. `onManageBeneficiary` has an effect only
 * together with `vopInformation`, because its button sits inside that card.
 */
type Props = {
  transferSuccessConfig: SuccessSummary;
  vopInformation?: VopInformation;
  onGoTransfersFollow?: () => void;
  onManageBeneficiary?: () => void;
  onNewTransfer?: () => void;
  onGoToHome?: () => void;
  onShareTransfer?: () => void;
};

/** Page that confirms a transfer, or the end of one. It has a button for each callback that it gets. */
export const ConfirmationSuccess = ({
  transferSuccessConfig,
  vopInformation,
  onGoTransfersFollow,
  onManageBeneficiary,
  onNewTransfer,
  onGoToHome,
  onShareTransfer,
}: Props) => {
  // Taken off the stores object and handed over as it is, so it has to work without its receiver.
  // It also needs a stable identity, since `useFocusEffect` runs again when it gets a different
  // function while the page has the focus.
  const { resetAfterTransfer } = useStores();

  // Clears the orders and balances, which have changed. The next screen that shows them loads them again.
  useFocusEffect(resetAfterTransfer);

  return (
    <Page>
      <SharedStatusBar />
      <StyledReverseScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <Icon name="ico_messageValidationIcon" size={50} style={styles.picture} />
        <SuccessMessage transferSuccessConfig={transferSuccessConfig} />
        <Action
          label="Suivi des virements"
          kind="textWithLine"
          icon="ico_timer_arrow_right"
          onPress={onGoTransfersFollow}
        />
        {vopInformation && (
          <StyledCardInformation>
            <Icon name="ico-warning" size={24} />
            <View style={styles.information}>
              <Title kind="semi">{vopInformation.title}</Title>
              {vopInformation.description && <DetailInformationVop data={vopInformation.description} />}
              <Action
                label="Gestion des bénéficiaires"
                kind="textWithLine"
                icon="ico_userProfile"
                onPress={onManageBeneficiary}
              />
            </View>
          </StyledCardInformation>
        )}
        <Wrapper marginVertical={24} style={styles.footer}>
          <Action label="Nouveau virement" onPress={onNewTransfer} />
          <Action label="Retour à l'accueil" onPress={onGoToHome} />
          <Action label="Partager votre virement" kind="dark-outline" onPress={onShareTransfer} />
        </Wrapper>
      </StyledReverseScrollView>
    </Page>
  );
};

/**
 * `label` is both the visible text and what a screen reader says, so the two can't drift apart.
 */
type ActionProps = Pick<ButtonProps, 'kind' | 'onPress'> & { label: string; icon?: IconName };

/** Button that is hidden if there is no `onPress`. */
const Action = ({ label, icon, kind, onPress }: ActionProps) =>
  onPress ? (
    <Button kind={kind} accessibilityLabel={label} onPress={onPress}>
      {icon && <ButtonIcon source={icon} />}
      <ButtonLabel>{label}</ButtonLabel>
    </Button>
  ) : null;

/**
 * `flexGrow` lets short content fill the height of the scroll view, while longer content can still
 * extend beyond it and scroll.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, padding: 16 },
  picture: { alignSelf: 'center', marginVertical: 24 },
  information: { flex: 1, marginLeft: 16, gap: 8 },
  footer: { alignItems: 'center', gap: 16 },
});
