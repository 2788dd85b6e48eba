/*
 * Lists the beneficiaries it is given, asks the store for the next page as the end comes near, and
 * filters the loaded rows by a search term. The rows arrive as a prop, while the store supplies
 * the loading of further pages and the flag for the spinner. A press on a row starts the request
 * for the details before it opens their page. If there are no rows to show, the placeholder
 * depends on whether the list is missing, empty or merely without a match.
 */
import { useNavigation } from '@react-navigation/native';
import { EndRowWrapper, SearchInput, Spinner, StyledReverseFlatList, Wrapper } from '@zq/components';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { EmptyListMessage } from '@/accounts/EmptyListMessage';
import { capitalize } from '@/accounts/operations/characteristicsWording';
import { TransferSkeletonLoader } from '@/payments/common/skeletons';
import { trackClickHere } from '@/shared/analytics/trackClickHere';
import { Routes, type Navigation } from '@/shared/navigation/routes';
import { KEYBOARD_DISMISS_MODE } from '@/shared/scroll/keyboardDismissMode';
import { useStores } from '@/shared/store/access';
import { BeneficiaryListItem } from '../accounts/BeneficiaryListItem';
import { BtnAddBeneficiary } from '../accounts/BtnAddBeneficiary';
import type { BeneficiaryRow } from '../services/beneficiaries';
import { searchBeneficiaries } from './searchBeneficiaries';

const SEARCHED_FROM = 10;

/** Beneficiaries loaded so far. From ten on, there is a search field. */
export const BeneficiaryList = observer(({ beneficiaries }: { beneficiaries?: BeneficiaryRow[] | null }) => {
  const { tiersStore } = useStores();
  const { isBeneficiaryListRefreshing } = tiersStore;
  // Keeps the term together with the array it was typed for. If 20 rows are loaded and the
  // customer types "du", the state holds "du" and that array. Once the prop is another array, the
  // comparison by identity below fails and the term counts as empty in that same render, without
  // an effect.
  const [search, setSearch] = useState({ term: '', beneficiaries });
  // Clears the search if another page of the list arrives.
  const term = search.beneficiaries === beneficiaries ? search.term : '';

  const loadMore = () => {
    // Loads nothing during a search, because the end of its results isn't the end of the list.
    if (!term) {
      // Can be called again at the end of the list, because the store fetches nothing once the
      // last page is loaded.
      void tiersStore.fetchMoreBeneficiaryList();
    }
  };

  return (
    <StyledReverseFlatList
      data={term ? searchBeneficiaries(beneficiaries, term) : beneficiaries}
      // The key includes the index, because the list can contain an account number twice.
      keyExtractor={({ codeAccount }, index) => `${codeAccount ?? ''} ${index}`}
      renderItem={renderBeneficiary}
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode={KEYBOARD_DISMISS_MODE}
      contentContainerStyle={styles.content}
      onEndReached={loadMore}
      onEndReachedThreshold={2}
      ListHeaderComponent={
        <>
          <EndRowWrapper marginHorizontal marginVertical>
            <BtnAddBeneficiary />
          </EndRowWrapper>
          {!!beneficiaries && beneficiaries.length >= SEARCHED_FROM && (
            <Wrapper marginHorizontal style={styles.search}>
              <SearchInput
                value={term}
                placeHolder="Nom / Raison sociale / N° du compte"
                innerIconSource="ico_loupe_recherche"
                onChangeText={(text) => setSearch({ term: text, beneficiaries })}
              />
            </Wrapper>
          )}
        </>
      }
      ListEmptyComponent={<NoBeneficiary beneficiaries={beneficiaries} />}
      ListFooterComponent={isBeneficiaryListRefreshing ? <Spinner size="large" /> : null}
    />
  );
});

/**
 * Defined outside the component, so the list gets the same function at each render and has no
 * reason to draw its rows again because of it.
 */
const renderBeneficiary = ({ item }: { item: BeneficiaryRow }) => <Beneficiary beneficiary={item} />;

const Beneficiary = ({ beneficiary }: { beneficiary: BeneficiaryRow }) => {
  const { detailsBeneficiaryVupriDataStore } = useStores();
  const navigation = useNavigation<Navigation>();
  // The row shows the first of the three names that isn't empty. With '' as `labelToDisplay` and
  // null as `label`, it is `nameOfBeneficiary`.
  const { encryptedId, codeAccount, codeRib, labelToDisplay, label, nameOfBeneficiary } = beneficiary;
  return (
    <BeneficiaryListItem
      codeBanque={codeRib}
      iban={codeAccount}
      encryptedId={encryptedId}
      libelle={capitalize(labelToDisplay || label || nameOfBeneficiary || '')}
      onPress={() => {
        trackClickHere('ClickBeneficiary');
        // Must use the same query as the details page, which builds it from the `codeAccount`
        // parameter. Both get the identifier here, not the account number.
        detailsBeneficiaryVupriDataStore.getData({ an200_codeAccount: encryptedId });
        navigation.navigate(Routes.VupriDetailsBeneficiary, { codeAccount: encryptedId, codeRib });
      }}
    />
  );
};

const NoBeneficiary = ({ beneficiaries }: { beneficiaries?: BeneficiaryRow[] | null }) => {
  if (!beneficiaries) {
    return <TransferSkeletonLoader />;
  }
  // The list is empty at this point, so loaded rows mean that the search has removed them. With 12
  // beneficiaries and no match, the length is 12 and the second message appears.
  return beneficiaries.length === 0 ? (
    <EmptyListMessage icon="ico_noBeneficiary" paragraph="Vous n'avez pas encore ajouté de bénéficiaire" />
  ) : (
    <EmptyListMessage
      icon="picto-recherche-loupe"
      paragraph="Aucun bénéficiaire ne correspond à votre recherche"
    />
  );
};

const styles = StyleSheet.create({ content: { paddingBottom: 24 }, search: { marginBottom: 16 } });
