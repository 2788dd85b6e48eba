import { Button, ButtonLabel, Wrapper } from '@zq/components';
import type { OrderDetail } from '../services/records';
import { TransferCancellationModificationDeadline } from './TransferCancellationModificationDeadline';

type Props = {
  order: OrderDetail;
  isLoading: boolean;
  showMoreLessWording: string;
  /** Only when there are more payments than are shown at first. */
  onShowMoreLess?: () => void;
  onCancellationViperPress: () => void;
};

/** What the customer can still do with a permanent transfer. */
export const PermanentTransferActionDetail = ({
  order: { indicateurAnnulable, dateEtHeureLimiteAnnulation, statut, typeVirement },
  isLoading,
  showMoreLessWording,
  onShowMoreLess,
  onCancellationViperPress,
}: Props) => (
  <Wrapper marginHorizontal>
    {onShowMoreLess ? (
      <Wrapper kind="regular" centered>
        <Button kind="textWithLine" accessibilityLabel={showMoreLessWording} onPress={onShowMoreLess}>
          <ButtonLabel>{showMoreLessWording}</ButtonLabel>
        </Button>
      </Wrapper>
    ) : (
      <Wrapper kind="small" />
    )}
    {indicateurAnnulable && dateEtHeureLimiteAnnulation ? (
      <TransferCancellationModificationDeadline
        transferType={typeVirement}
        date={dateEtHeureLimiteAnnulation}
      />
    ) : null}
    {(indicateurAnnulable || statut === 'SUSPENDU') && (
      <Wrapper centered marginVertical={24}>
        <Button
          kind="dark-outline"
          accessibilityLabel="Arrêter le virement"
          loading={isLoading}
          onPress={onCancellationViperPress}
        >
          <ButtonLabel>Arrêter le virement</ButtonLabel>
        </Button>
      </Wrapper>
    )}
  </Wrapper>
);
