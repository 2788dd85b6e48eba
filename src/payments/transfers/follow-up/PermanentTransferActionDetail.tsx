/*
 * Builds the end of the permanent transfer's page from the order's own fields. It keeps no state:
 * the parent owns the number of payments shown and the stop request, and gets each press through a
 * callback.
 */
import { Button, ButtonLabel, Wrapper } from '@zq/components';
import type { OrderDetail } from '../services/records';
import { TransferCancellationModificationDeadline } from './TransferCancellationModificationDeadline';

type Props = {
  /**
   * The deadline needs both `indicateurAnnulable` and a date. The stop button needs
   * `indicateurAnnulable` or the status `SUSPENDU`, so a suspended order that can't be cancelled
   * has the button without a deadline.
   */
  order: OrderDetail;
  /**
   * Only affects the stop button.
   */
  isLoading: boolean;
  /**
   * Visible and spoken label of the same button, so it has no effect without `onShowMoreLess`.
   */
  showMoreLessWording: string;
  /** Missing if the page shows all payments from the start. */
  onShowMoreLess?: () => void;
  onCancellationViperPress: () => void;
};

/** Buttons that show more payments of a permanent transfer, and that stop it. */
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
