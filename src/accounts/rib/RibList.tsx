/*
 * Shows the customer's current accounts and opens the bank details of the one that is pressed.
 * `useAccounts` applies `selectCurrentAccounts` to the answer, which yields undefined instead of
 * an empty list. A successful answer can therefore lead either to the list or to
 * `EmptyRibListMessage`, and each of them reports its own screen name.
 */
import { useFocusEffect } from '@react-navigation/native';
import { Page, StyledReverseFlatList, Title, Wrapper } from '@zq/components';
import { RemoteData } from '@zq/core';
import { observer } from 'mobx-react-lite';
import { useCallback } from 'react';
import { StyleSheet } from 'react-native';
import { AnalyticsService } from '@/shared/analytics';
import { trackClickHere } from '@/shared/analytics/trackClickHere';
import { openInTab } from '@/shared/navigation/inTab';
import { Routes } from '@/shared/navigation/routes';
import { ScreenFailure } from '@/shared/navigation/ScreenFailure';
import { ScreenLoading } from '@/shared/navigation/ScreenLoading';
import type { AccountsListAnswer, Prestation, PrestationType, SyntheseProduit } from '../prestation';
import { selectIsPrivateBank, selectSyntheseParGroupeProduit, selectSyntheseProduit } from '../selectors';
import { useAccounts } from '../useAccounts';
import { Account } from './Account';
import { EmptyRibListMessage } from './EmptyRibListMessage';

/** List in which the customer chooses the account whose bank details they need. */
export const RibList = observer(() => {
  const [accounts, reload] = useAccounts(selectCurrentAccounts);
  // Read only after the checks for failure and loading have passed. Undefined and 0 both lead to
  // the empty message.
  const count = RemoteData.getValue(accounts)?.length;

  // Reports on each focus, and again if `accounts` changes while the screen has focus. Without
  // `useCallback`, the effect would run after every render. Two accounts give `nbRIB` "2"; without
  // accounts nothing is sent here.
  useFocusEffect(
    useCallback(() => {
      if (RemoteData.isSuccess(accounts) && accounts.value) {
        void AnalyticsService.trackScreen('AllRib', { nbRIB: String(accounts.value.length) });
      }
    }, [accounts]),
  );

  const open = ({ idTechnique }: Prestation) => {
    trackClickHere('DisplayRib');
    openInTab(Routes.Accueil, Routes.RIB, { idTechnique });
  };

  // Failure has to be checked first, as the next check would show it as endless loading.
  if (RemoteData.isFailure(accounts)) {
    return <ScreenFailure onRetry={reload} />;
  }
  if (!RemoteData.isSuccess(accounts)) {
    return <ScreenLoading />;
  }
  return (
    <Page>
      {count ? (
        <StyledReverseFlatList
          data={accounts.value}
          keyExtractor={({ id }, index) => `account-${id ?? index}`}
          renderItem={({ item }) => (
            <Wrapper kind="regular" marginHorizontal>
              <Account account={item} displayAmount={false} onPress={() => open(item)} />
            </Wrapper>
          )}
          ListHeaderComponent={
            <Wrapper kind="regular" marginHorizontal>
              <Title kind="semi">Sélectionner un des comptes ci-dessous afin de visualiser son RIB</Title>
            </Wrapper>
          }
          contentContainerStyle={styles.list}
        />
      ) : (
        <Wrapper marginVertical={24}>
          <EmptyRibListMessage />
        </Wrapper>
      )}
    </Page>
  );
});

/** Returns a function that selects the accounts of a family, or undefined if there are none. */
export const selectAccounts =
  (type: PrestationType) =>
  ({ prestations }: Pick<SyntheseProduit, 'prestations'>): Prestation[] | undefined => {
    // The family was chosen by the group's `groupeProduit`; this compares the type of each
    // account. Generic loan entries have the type `PRET`, so they can't slip into another family.
    const accounts = prestations.filter(({ typePrestation }) => typePrestation === type);
    return accounts.length > 0 ? accounts : undefined;
  };

/**
 * Works from the inside out: first the groups of the answer, then the family, then its accounts.
 */
const selectCurrentAccounts = (answer: AccountsListAnswer) =>
  selectAccounts('COMPTE_A_VUE')(
    selectSyntheseProduit('COMPTE_A_VUE')(
      selectSyntheseParGroupeProduit(answer),
      selectIsPrivateBank(answer),
    ),
  );

const styles = StyleSheet.create({ list: { paddingTop: 24, paddingBottom: 32 } });
