/*
 * Chooses what stands above the booked operations from the state of the search. Outside a search,
 * that is the balance with the shortcuts that the type of account allows. During one, it is a gap
 * until the list matches the text, and then the number of hits with their total. A search without
 * hits gets nothing here, because the screen around it shows a message of its own.
 */
import { StyleSheet, View } from 'react-native';
import { INFO_BULLE_SOLDE_INDICATIF } from '@/accounts/accountTexts';
import type { Prestation } from '@/accounts/prestation';
import { hasAccesRib, shouldDisplayCompteEpargneShortcuts } from '@/accounts/prestationRules';
import { AccountDetailCompteEpargneShortCuts } from '@/accounts/shortcuts/AccountDetailCompteEpargneShortCuts';
import { AccountBalance } from './AccountBalance';
import type { OperationsData } from './operationsData';
import { SearchResultWithOpes } from './search/SearchResultWithOpes';
import { AccountDetailShortCuts } from './shortcuts/AccountDetailShortCuts';

type Props = {
  account?: Prestation;
  operationsData: OperationsData;
  isSearchActivated: boolean;
  isSearchOn: boolean;
  libelleSearch: string;
  nombreOperations: number;
};

/**
 * Header of the booked operations. It shows the balance and shortcuts or, during a search, a summary of the
 * result.
 */
export const BlocAmountWithAndWithoutSearch = ({
  account,
  operationsData,
  isSearchActivated,
  isSearchOn,
  libelleSearch,
  nombreOperations,
}: Props) => {
  const { devise, groupeProduit, operationsSectionByDate, soldePrestationAssociee } = operationsData;
  const currency = devise.nomDevise;
  const hasOperations = nombreOperations > 0;

  if (!isSearchActivated) {
    // A balance of null still counts as known here. The block is left out if the list is empty and
    // the balance is undefined.
    return hasOperations || soldePrestationAssociee !== undefined ? (
      <>
        <AccountBalance
          amount={soldePrestationAssociee}
          currency={currency}
          info={INFO_BULLE_SOLDE_INDICATIF}
          infoLabel="Pop-In plus d'information sur votre solde indicatif"
        />
        {account && hasAccesRib(account.typePrestation) && (
          <AccountDetailShortCuts account={account} nombreOperations={nombreOperations} />
        )}
        {account && shouldDisplayCompteEpargneShortcuts(account.typePrestation, account.produit) && (
          <AccountDetailCompteEpargneShortCuts account={account} />
        )}
      </>
    ) : null;
  }
  // Keeps a gap while there is no text yet, or while the operations below don't match it yet. A
  // text without hits passes on to the null at the end.
  if (!libelleSearch || (!isSearchOn && hasOperations)) {
    return <View style={styles.wrapperWhenSearch} />;
  }
  return isSearchOn && hasOperations ? (
    <SearchResultWithOpes
      libelleSearch={libelleSearch}
      libelleNbOperations={`${nombreOperations} opération(s)`}
      amount={totalOf(operationsSectionByDate)}
      currency={currency}
      typePrestation={groupeProduit}
    />
  ) : null;
};

/** Adds the amounts in cents, to avoid rounding errors. Returns null if one of them is missing. */
const totalOf = (sections: OperationsData['operationsSectionByDate']): number | null => {
  const amounts = sections.flatMap(({ data }) => data.map(({ montant }) => montant));
  // Each amount is rounded to whole cents before it is added, because 0.29 * 100 gives
  // 28.999999999999996 instead of 29. So 0.1 and 0.2 add up to 30 cents, or 0.3, and not to
  // 0.30000000000000004. A single null makes the total unknown, since a sum without that amount
  // would be wrong.
  return amounts.includes(null)
    ? null
    : amounts.reduce<number>((cents, montant) => cents + Math.round((montant ?? 0) * 100), 0) / 100;
};

const styles = StyleSheet.create({ wrapperWhenSearch: { marginTop: 16 } });
