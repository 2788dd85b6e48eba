/*
 * Reads the profile of this phone, then the operations that wait on it, and turns the result into
 * a message. The profile's status and count decide if the list is asked for at all. A new list
 * then opens the offer, closes it, or leads to the notice about a revoked profile. The component
 * draws nothing itself, because the messages go through `Modal`, and its effects depend on the
 * focus of the screen that holds it.
 */
import { useFocusEffect } from '@react-navigation/native';
import { Button, ButtonLabel, Modal, Paragraph, Title, Wrapper } from '@zq/components';
import { ReactNavigationHelper, RemoteData } from '@zq/core';
import { OobSdkReturnCode, formatUtcDate, type OobTransactionInfo } from '@zq/oob-sdk';
import { useCallback, useEffect, useRef } from 'react';
import { OobRoutes } from '@/shared/navigation/packageRoutes';
import { withoutLapsed } from '../isLapsed';
import { getPendingTransactionsCount, useCurrentOobProfile } from './useCurrentOobProfile';
import { usePendingTransactionsWithProfile } from './usePendingTransactions';
import { useRevokedOobProfileModal } from './useRevokedOobProfileModal';

/**
 * Message about the operations that wait for the customer's approval on this phone. It shows each time
 * its screen gets the focus.
 */
export const OOBPendingTransactionsModal = () => {
  // `forgetProfile` empties the profile. That also disables the request for the list, which is
  // then reset.
  const [profile, forgetProfile] = useCurrentOobProfile();
  const [transactions] = usePendingTransactionsWithProfile({
    oobProfile: RemoteData.getValue(profile),
  });

  const showRevokedProfile = useRevokedOobProfileModal(profile);

  // The customer may have answered the operations of an earlier visit, so only a new list counts.
  const answered = useRef(transactions);
  useFocusEffect(
    useCallback(() => {
      // The effect runs at each focus, and again if one of its callbacks changes, so the same list
      // can come by more than once.
      if (answered.current === transactions) {
        return;
      }
      answered.current = transactions;
      // A state without a value counts as an empty list, so the branches below must still tell an
      // empty success from a failure.
      const waiting = withoutLapsed(RemoteData.getValue(transactions) ?? []);
      if (waiting.length > 0) {
        offer(waiting, forgetProfile);
      } else if (RemoteData.isSuccess(transactions)) {
        closeOffer();
      } else if (
        RemoteData.isFailure(transactions) &&
        transactions.error.sdkReturnCode === OobSdkReturnCode.ERROR_REVOKED_STATUS
      ) {
        // Other failures show nothing and leave an open message as it is.
        showRevokedProfile();
      }
    }, [transactions, forgetProfile, showRevokedProfile]),
  );

  // The operation of an open message can end while the application is in the background.
  const isNothingWaiting = RemoteData.isSuccess(profile) && getPendingTransactionsCount(profile.value) === 0;
  // A return from the background reads the profile again, but not the list. If the count falls
  // from 1 to 0, the list is only reset, which is no success, so the effect above would not close
  // the message.
  useEffect(() => (isNothingWaiting ? closeOffer() : undefined), [isNothingWaiting]);
  return null;
};

/**
 * `Modal.show` and `Modal.close` must get the same id, or the buttons would leave the message
 * open.
 */
const UNIQUE_ID = 'OOB_OOBPendingTransactionsModal';

/**
 * Needs at least one operation. With exactly one, the message describes it and its button opens
 * it; with two or more, the button opens the list.
 */
const offer = ([first, ...others]: OobTransactionInfo[], onUserClose: () => void) => {
  // Loads the code of the next screen while the customer reads. If that fails, the screen loads it again.
  (others.length > 0
    ? import('../hub/VigiloTopTabBar')
    : import('../validation/ValidateTransactionScreen')
  ).catch(() => {});
  Modal.show({
    uniqueID: UNIQUE_ID,
    modalKind: 'info',
    modalProps: { isVisible: true },
    modalChildren: others.length > 0 ? <SeveralOperations /> : <OneOperation transaction={first} />,
    onUserClose,
  });
};

const closeOffer = () => Modal.close(UNIQUE_ID);

const OneOperation = ({ transaction }: { transaction: OobTransactionInfo }) => (
  <>
    <Wrapper kind="regular">
      <Title kind="semi" centered>
        Vous avez une opération en attente de validation
      </Title>
    </Wrapper>
    <Paragraph centered>{formatUtcDate(transaction.transactionDate)}</Paragraph>
    <Wrapper kind="regular">
      <Paragraph centered>{transaction.transactionTitle}</Paragraph>
    </Wrapper>
    <OpenButton
      label="Voir l'opération"
      onPress={() =>
        ReactNavigationHelper.navigate(OobRoutes.VALIDATE_TRANSACTION, {
          transactionId: transaction.transactionId,
        })
      }
    />
  </>
);

const SeveralOperations = () => (
  <>
    <Wrapper kind="regular">
      <Paragraph kind="regular" centered>
        Vous avez des opérations en attente de validation
      </Paragraph>
    </Wrapper>
    <OpenButton
      label="Voir les opérations"
      onPress={() =>
        ReactNavigationHelper.navigate(OobRoutes.TABBED_OPERATION_SETTINGS, {
          screen: OobRoutes.TRANSACTION_LIST,
        })
      }
    />
  </>
);

const OpenButton = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <Wrapper centered>
    <Button
      accessibilityLabel={label}
      onPress={() => {
        onPress();
        closeOffer();
      }}
    >
      <ButtonLabel>{label}</ButtonLabel>
    </Button>
  </Wrapper>
);
