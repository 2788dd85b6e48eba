/*
 * Draws the actions below a one-off transfer. Renewing is offered in every case, cancelling only
 * while the order is marked as cancellable. The component decides nothing else: both presses go
 * straight to the caller, which also says when the cancellation is running.
 */
import { Button, ButtonLabel, Wrapper } from '@zq/components';
import { TransferCancellationModificationDeadline } from './TransferCancellationModificationDeadline';

type Props = {
  /**
   * Null and undefined count as "not cancellable", which hides both the deadline and the cancel
   * button.
   */
  indicateurAnnulable?: boolean | null;
  /**
   * The deadline is shown only if this is filled in and the order can be cancelled. A missing date
   * hides just the deadline, not the button.
   */
  dateEtHeureLimiteAnnulation?: string | null;
  transferType?: string | null;
  /**
   * Affects only the cancel button; renewing stays possible meanwhile.
   */
  isLoading: boolean;
  onPressRenew: () => void;
  onCancellationPress: () => void;
};

/** Buttons with which the customer renews or cancels a one-off transfer. */
export const OneOffTransferActionDetail = ({
  indicateurAnnulable,
  dateEtHeureLimiteAnnulation,
  transferType,
  isLoading,
  onPressRenew,
  onCancellationPress,
}: Props) => (
  <Wrapper marginHorizontal>
    {indicateurAnnulable && dateEtHeureLimiteAnnulation ? (
      <TransferCancellationModificationDeadline
        transferType={transferType}
        date={dateEtHeureLimiteAnnulation}
      />
    ) : null}
    <Wrapper centered marginVertical>
      <Button kind="dark-outline" accessibilityLabel="Renouveler le virement" onPress={onPressRenew}>
        <ButtonLabel>Renouveler</ButtonLabel>
      </Button>
      {indicateurAnnulable && (
        <>
          <Wrapper kind="regular" />
          <Button
            kind="textWithLineCritical"
            accessibilityLabel="Annuler avec mon code secret"
            loading={isLoading}
            onPress={onCancellationPress}
          >
            <ButtonLabel>Annuler avec mon code secret</ButtonLabel>
          </Button>
        </>
      )}
    </Wrapper>
  </Wrapper>
);
