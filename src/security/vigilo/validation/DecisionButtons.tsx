/*
 * Chooses what the customer can press below an operation, from the state that `useDecision` hands
 * over as props. The checks run in a fixed order: approved, then nothing left to decide, then not
 * yet readable, and only after these come the two choices. While one choice is being sent, its
 * button shows that and the other is disabled, so both can't run at once.
 */
import { useAnalyticsContext } from '@zq/analytics';
import { Button, ButtonLabel, Wrapper } from '@zq/components';
import { ReactNavigationHelper, useDecisionInFront } from '@zq/core';
import { isBlank } from '@zq/oob-sdk';
import { StyleSheet } from 'react-native';
import { OobRoutes } from '@/shared/navigation/packageRoutes';
import { Loader } from '../Loader';
import { leaveScreen } from '../ownScreen';
import type { ContextBlocks } from './contextBlocks';
import { DisclamerMessage } from './DisclamerMessage';
import type { TransactionInfo } from './transactionInfo';
import type { useDecision } from './useDecision';

type Props = ReturnType<typeof useDecision> & {
  screenKey: string;
  operation: TransactionInfo;
  /**
   * True if the customer can read the description. Until then, there is nothing to press, because the description
   * moves the buttons when it appears.
   */
  isReadable: boolean;
  blocks?: ContextBlocks;
};

/**
 * Buttons that accept or refuse the operation. Once there is nothing left to decide,
 * there is only a way back.
 */
export const DecisionButtons = ({ operation, isReadable, blocks, ...decision }: Props) => {
  const { warning, hasReported, isApproved, isBeingAccepted, isBeingRefused, accept, refuse } = decision;
  // Stands before the early returns, because React needs the same hooks in each render.
  useDecisionInFront();
  if (isApproved) {
    // The caller that asked for the approval opens the next screen.
    return (
      <Wrapper centered kind="large">
        <Loader />
      </Wrapper>
    );
  }
  // Comes before the check of `isReadable`, so that there is a way back even if the description
  // was never drawn.
  if (warning || hasReported) {
    return <BackButton {...decision} />;
  }
  if (!isReadable) {
    return null;
  }
  // A blank label falls back to a fixed text: 'Accepter' on the button, "Accepter l'opération" for
  // a screen reader. A label from the bank serves both.
  const { VALIDER_LIBELLE: acceptLabel, ANNULER_LIBELLE: refuseLabel } = blocks ?? {};
  return (
    <Wrapper style={styles.buttons} marginVertical>
      <DisclamerMessage seaTemplateId={operation.seaTemplateId} />
      <Button
        accessibilityLabel={isBlank(acceptLabel) ? "Accepter l'opération" : acceptLabel}
        disabled={isBeingRefused}
        loading={isBeingAccepted}
        loadingSize="large"
        onPress={accept}
      >
        <ButtonLabel>{isBlank(acceptLabel) ? 'Accepter' : acceptLabel}</ButtonLabel>
      </Button>
      <Button
        kind="dark-outline"
        accessibilityLabel={isBlank(refuseLabel) ? "Refuser l'opération" : refuseLabel}
        disabled={isBeingAccepted}
        loading={isBeingRefused}
        onPress={() => void refuse()}
      >
        <ButtonLabel>{isBlank(refuseLabel) ? 'Refuser' : refuseLabel}</ButtonLabel>
      </Button>
    </Wrapper>
  );
};

const BackButton = ({ screenKey, hasReported }: Pick<Props, 'screenKey' | 'hasReported'>) => {
  const { trackClick } = useAnalyticsContext();

  const goBack = () => {
    // After a report, the screen that `screenKey` names is left. With only a warning, the customer
    // goes to the list of operations instead.
    if (hasReported) {
      leaveScreen(screenKey);
    } else {
      ReactNavigationHelper.navigate(OobRoutes.TABBED_OPERATION_SETTINGS, {
        screen: OobRoutes.TRANSACTION_LIST,
      });
    }
    trackClick.oobTransactionRefuseeRetour();
  };

  return (
    <Wrapper centered marginVertical>
      <Button
        kind="dark-outline"
        accessibilityLabel={hasReported ? 'Retour' : 'Retourner aux opérations à valider'}
        onPress={goBack}
      >
        <ButtonLabel>{hasReported ? 'Retour' : 'Retour aux opérations'}</ButtonLabel>
      </Button>
    </Wrapper>
  );
};

const styles = StyleSheet.create({ buttons: { alignItems: 'center', gap: 16 } });
