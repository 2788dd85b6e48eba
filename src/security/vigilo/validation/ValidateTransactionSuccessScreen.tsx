import { useFocusEffect } from '@react-navigation/native';
import { useAnalyticsContext } from '@zq/analytics';
import { buildGetAuthInfoService } from '@zq/authentication';
import {
  BETWEEN_THE_BARS,
  Button,
  ButtonLabel,
  Icon,
  Page,
  PageScrollView,
  SharedStatusBar,
  Wrapper,
} from '@zq/components';
import { Either, RequestServiceBase, useIsMountedRef, useSDKContext } from '@zq/core';
import { useCallback, useState } from 'react';
import { StyleSheet } from 'react-native';
import { OobRoutes } from '@/shared/navigation/packageRoutes';
import { Routes, type ScreenProps } from '@/shared/navigation/routes';
import { isSomebodyHere } from '@/shared/session/session';
import { useStores } from '@/shared/store/access';
import { replaceScreen } from '../ownScreen';
import { ConfirmationMessage } from './ConfirmationMessage';

const SIGNED_IN = '300';

/** Confirmation of an approved operation. It shows only if no caller waits for the outcome. */
export const ValidateTransactionSuccessScreen = ({
  route,
  navigation,
}: ScreenProps<'OOBSDK/VALIDATE_TRANSACTION_SUCCESS'>) => {
  const { seaTemplateId, templateHTML, transactionType, appEntryNavigationPayload } = route.params ?? {};
  const { serviceBuilder } = useSDKContext();
  const { trackScreen, trackClick } = useAnalyticsContext();
  const { resetAfterTransfer } = useStores();
  const isMounted = useIsMountedRef();
  const [isLeaving, setIsLeaving] = useState(false);

  // Clears the balances, because the operation can be a payment. The next screen that shows them loads them
  // again.
  useFocusEffect(resetAfterTransfer);

  useFocusEffect(
    useCallback(
      () => void trackScreen.oobTransactionValidee(transactionType),
      [trackScreen, transactionType],
    ),
  );

  /**
   * Opens the list of operations if the customer is signed in, and otherwise the start. A push can have
   * brought them here without a sign-in, which the list would demand.
   */
  const goOn = async () => {
    setIsLeaving(true);
    const getLevel = buildGetAuthInfoService(serviceBuilder, (request) =>
      // A message here would read as if the approval had failed.
      RequestServiceBase.fetch({ ...request, handleUIErrors: false }),
    );
    const answer = await getLevel({ niv_authent: SIGNED_IN });
    if (!isMounted.current) {
      return;
    }
    if (isSomebodyHere() && Either.isRight(answer) && !answer.right.chgtnivauth) {
      replaceScreen(route.key, OobRoutes.TABBED_OPERATION_SETTINGS, { screen: OobRoutes.TRANSACTION_LIST });
    } else {
      const { name, params } = appEntryNavigationPayload ?? { name: Routes.AppEntryLoading };
      navigation.navigate(name, params);
    }
    trackClick.oobTransactionValideeRetour(transactionType);
  };

  return (
    <Page forceInset={BETWEEN_THE_BARS}>
      <SharedStatusBar kind="connected" />
      <PageScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <Icon name="ico_validation" size={72} />
        <ConfirmationMessage seaTemplateId={seaTemplateId} templateHTML={templateHTML} />
      </PageScrollView>
      <Wrapper centered marginVertical>
        <Button
          kind="dark-outline"
          accessibilityLabel="Continuer"
          loading={isLeaving}
          loadingSize="large"
          onPress={() => void goOn()}
        >
          <ButtonLabel>Continuer</ButtonLabel>
        </Button>
      </Wrapper>
    </Page>
  );
};

const styles = StyleSheet.create({ content: { padding: 24, alignItems: 'center', gap: 16 } });
