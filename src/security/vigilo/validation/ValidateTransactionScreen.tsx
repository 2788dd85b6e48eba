/*
 * Shows one operation to the customer and takes their approval or refusal. The outer component
 * reports its arrival once and gives the inner one a key for each visit. The inner one loads the
 * operation by its transaction, splits its description into blocks and hands both data and
 * suspicion to the decision hook, whose state then drives the display. A suspicious operation
 * first shows a fraud warning in place of the description and the buttons.
 */
import { useFocusEffect } from '@react-navigation/native';
import { customSlugify, useAnalyticsContext } from '@zq/analytics';
import { BETWEEN_THE_BARS, FlexWrapper, Page, ShadedScrollView, SharedStatusBar } from '@zq/components';
import { RemoteData } from '@zq/core';
import { useCallback, useEffect, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useEndOfApproval } from '@/shared/presence/openApprovals';
import { remoteConfig } from '@/shared/remote-config';
import type { AwaitedProps } from '../awaitedScreen';
import { Loader } from '../Loader';
import { useVisit } from '../useVisit';
import { extract3DSMessagesService, oobMessagePreventionElement } from './contextBlocks';
import { DecisionButtons } from './DecisionButtons';
import { FraudMessage } from './FraudMessage';
import { OperationDescription } from './OperationDescription';
import { PreventionFraudScreen } from './PreventionFraudScreen';
import { useTransactionInfo } from './transactionInfo';
import { isTakenOver, type ValidationRoute } from './useCaller';
import { useDecision } from './useDecision';
import { WarningMessage } from './WarningMessage';

type Props = AwaitedProps & { route: ValidationRoute };

/** Screen on which the customer approves or refuses an operation on this phone. */
export const ValidateTransactionScreen = ({ route, onArrival }: Props) => {
  // oxlint-disable-next-line react/exhaustive-deps -- once
  useEffect(() => onArrival?.(), []);
  // A new key mounts a new Operation, so the passed warning, the readable flag and the state of
  // the decision don't carry over from one visit to the next.
  return <Operation key={useVisit(route.params, isTakenOver)} route={route} />;
};

const Operation = ({ route }: { route: ValidationRoute }) => {
  const data = useTransactionInfo(route.params?.transactionId ?? '');
  const operation = RemoteData.getValue(data);
  const blocks = useMemo(() => extract3DSMessagesService(operation?.contextHtml), [operation?.contextHtml]);
  const [hasGoneOn, setHasGoneOn] = useState(false);
  // The block must equal the bank's element exactly. Another element with the same identifier
  // comes through as its own source, and so doesn't open the fraud warning.
  const isSuspicious =
    !hasGoneOn &&
    blocks?.MESSAGE_PREVENTION === oobMessagePreventionElement.MESSAGE_PREVENTION &&
    remoteConfig.getBoolean('is_prevention_fraud_enabled');
  const decision = useDecision({ route, data, isSuspicious });
  const [isReadable, setIsReadable] = useState(false);
  useEndOfApproval(route.key, decision.isDecided);
  const { trackScreen } = useAnalyticsContext();

  // Runs on each focus and when the operation changes, so the fraud warning shows again after a
  // return. Without the stable callback it would run after every render, and undo the customer's
  // choice to go on at once.
  useFocusEffect(
    useCallback(() => {
      if (operation) {
        trackScreen.oobValidationTransaction(customSlugify(operation.transactionTitle));
        setHasGoneOn(false);
      }
    }, [operation, trackScreen]),
  );

  // The hooks above must stay before these early returns, because React needs them in the same
  // order on each render.
  if (RemoteData.isFailure(data)) {
    return null;
  }
  if (!operation) {
    return (
      <FlexWrapper style={styles.centred}>
        <Loader />
      </FlexWrapper>
    );
  }

  const { warning, isApproved, isRefused } = decision;
  // Once there is an outcome to show, the fraud warning must no longer cover it.
  const isUndecided = !warning && !isApproved;
  return (
    <Page forceInset={BETWEEN_THE_BARS}>
      <SharedStatusBar kind="connected" />
      {isSuspicious && isUndecided ? (
        <PreventionFraudScreen
          onContinue={() => setHasGoneOn(true)}
          onAbort={() => {
            // A refusal alone doesn't count as an outcome in isUndecided, so this is what takes
            // the fraud warning away and lets the page below show the result.
            setHasGoneOn(true);
            void decision.refuse();
          }}
        />
      ) : (
        // The buttons scroll with the page, so customers pass the whole description before they accept it.
        <ShadedScrollView
          showsVerticalScrollIndicator={false}
          style={styles.page}
          contentContainerStyle={styles.content}
        >
          <View>
            <OperationDescription operation={operation} onReadable={() => setIsReadable(true)} />
            {warning && <WarningMessage>{warning}</WarningMessage>}
            {isRefused && <FraudMessage contextId={operation.contextId} templateHTML={blocks} />}
          </View>
          <DecisionButtons
            screenKey={route.key}
            operation={operation}
            isReadable={isReadable || !operation.contextHtml}
            blocks={blocks}
            {...decision}
          />
        </ShadedScrollView>
      )}
    </Page>
  );
};

/**
 * With flexGrow and space-between, a short description leaves the buttons at the bottom of the
 * screen, and a long one pushes them below its end.
 */
const styles = StyleSheet.create({
  centred: { alignItems: 'center', justifyContent: 'center' },
  page: { flex: 1 },
  content: { flexGrow: 1, justifyContent: 'space-between', padding: 24, paddingBottom: 0 },
});
