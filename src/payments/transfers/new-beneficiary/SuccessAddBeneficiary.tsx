/*
 * Confirms the addition with the day, the name and the account number, and offers either a
 * transfer or the way back to the list. It is the end of the path through the steps, so it also
 * resets the store of the addition when it unmounts. What it shows comes from its props and from
 * the day taken on the first render.
 */
import { useFocusEffect } from '@react-navigation/native';
import {
  BETWEEN_THE_BARS,
  Button,
  ButtonLabel,
  Icon,
  Page,
  PageScrollView,
  Paragraph,
  Wrapper,
} from '@zq/components';
import { formatDateFr } from '@zq/core';
import { useCallback, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { openOnTransfersHub } from '@/payments/common/navigation';
import { AnalyticsService } from '@/shared/analytics';
import { trackClickHere } from '@/shared/analytics/trackClickHere';
import { Outcome } from '@/shared/navigation/Outcome';
import { Routes } from '@/shared/navigation/routes';
import { useStores } from '@/shared/store/access';
import { BeneficiaryWording, formatNumberAccount } from '../beneficiaries/wording';
import { requireRight } from '../rules/requireRight';
import { today } from '../rules/schedule';
import type { Countries, PersonalsInfo } from '../services/beneficiaries';
import { useBeneficiaryCountries } from './useBeneficiaryCountries';

type Props = { data: Countries; dataPersonalsInfo: PersonalsInfo };

/**
 * Only calls methods on the two stores and reads no state from them, so it does without observer.
 * Showing observable state here would need it.
 */
export const SuccessAddBeneficiary = ({ data, dataPersonalsInfo }: Props) => {
  const { addBeneficiaryStore, appRatingStore } = useStores();
  const { bankCountry, values } = useBeneficiaryCountries(data, dataPersonalsInfo);
  const { typeBeneficiaire } = values;
  // The function runs on the first render only, so a page left open past midnight keeps the day on
  // which it was opened.
  const [day] = useState(() => formatDateFr(today()));
  // If this is empty, the page leaves out the whole block, the name included. The double negation
  // there turns an empty text into false, because React Native accepts bare text only inside a
  // text component.
  const accountNumber = formatNumberAccount(dataPersonalsInfo.accountNumber);

  useFocusEffect(
    useCallback(() => {
      if (bankCountry) {
        void AnalyticsService.trackScreen('VupriAddBeneficiarySuccess', values);
      }
    }, [bankCountry, values]),
  );
  // The effect does nothing on mount and only returns its cleanup. A screen opened on top of this
  // one doesn't unmount it, so the store keeps its data until the page is really removed.
  useEffect(() => () => addBeneficiaryStore.reset(), [addBeneficiaryStore]);

  // Without the right, the customer stays on this page. The click is tracked in both cases.
  const makeTransfer = () => {
    if (requireRight('VII')) {
      openOnTransfersHub(Routes.SelectTransferSource);
    }
    trackClickHere('MakeTransferAfterAddingBenef', { typeBeneficiaire });
  };

  // Only this way out activates the app rating; starting a transfer doesn't.
  const returnToList = () => {
    openOnTransfersHub(Routes.VupriManageBeneficiaries);
    appRatingStore.setAppRatingActive();
    if (bankCountry) {
      trackClickHere('ReturnToListBenef', { typeBeneficiaire });
    }
  };

  return (
    <Page forceInset={BETWEEN_THE_BARS}>
      <PageScrollView bounces={false} contentContainerStyle={styles.content}>
        <View>
          <Wrapper kind="regular" centered>
            <Icon name="ico_messageValidationIcon" size={64} />
          </Wrapper>
          <Outcome>
            <Paragraph kind="semiLarge" centered>
              {`${BeneficiaryWording.ADDING_BENEF_SUCCESS}${day}`}
            </Paragraph>
            {!!accountNumber && (
              <Wrapper marginVertical={24}>
                <Paragraph kind="mediumBold" centered>
                  {dataPersonalsInfo.beneficiaryName}
                </Paragraph>
                <Paragraph kind="captionMedium" centered>
                  {accountNumber}
                </Paragraph>
              </Wrapper>
            )}
          </Outcome>
        </View>
        <View>
          <Wrapper kind="regular" centered>
            <Button accessibilityLabel={BeneficiaryWording.MAKE_TRANSFER} onPress={makeTransfer}>
              <ButtonLabel>{BeneficiaryWording.MAKE_TRANSFER}</ButtonLabel>
            </Button>
          </Wrapper>
          <Wrapper centered>
            <Button
              kind="dark-outline"
              accessibilityLabel={BeneficiaryWording.BACK_TO_LIST}
              onPress={returnToList}
            >
              <ButtonLabel>{BeneficiaryWording.BACK_TO_LIST}</ButtonLabel>
            </Button>
          </Wrapper>
        </View>
      </PageScrollView>
    </Page>
  );
};

/**
 * The content grows to at least the full height, which keeps the buttons at the bottom on a tall
 * screen. Longer content scrolls.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, justifyContent: 'space-between', paddingHorizontal: 16, paddingVertical: 32 },
});
