import { Page } from '@zq/components';
import { ReactNavigationHelper, RemoteData, useLoadOnFocus } from '@zq/core';
import { observer } from 'mobx-react-lite';
import { OperationsLoading } from '@/accounts/operations/OperationsLoading';
import type { Prestation } from '@/accounts/prestation';
import { shouldDisplayAvancePatrimoineShortcuts } from '@/accounts/prestationRules';
import { hasOperationFutureButton } from '@/accounts/productType';
import { useAccount } from '@/accounts/useAccount';
import { inHomeTab } from '@/shared/navigation/inTab';
import { Routes, type ScreenProps } from '@/shared/navigation/routes';
import { ScreenFailure } from '@/shared/navigation/ScreenFailure';
import { DetailAccountGeneric, type ButtonEntry } from './DetailAccountGeneric';
import type { ProductOperations } from './records';
import { toSections } from './toSections';
import { useActiveProduct } from './useActiveProduct';

type Props = ScreenProps<typeof Routes.ABMDetails>;

/** Page with the operations of a product that the bank keeps on its older back end. */
export const ABMOperations = observer(({ route, navigation }: Props) => {
  const { idTechniquePourMobile: id = '', isFutureOperations = false } = route.params ?? {};
  const [account, reloadAccounts] = useAccount(id);
  const [operations, store] = useABMOperations(id, isFutureOperations, RemoteData.isSuccess(account));

  // The operations need the accounts. If these have failed, "Réessayer" loads them, not the operations.
  const hasNoAccounts = RemoteData.isFailure(account);
  if (hasNoAccounts || RemoteData.isFailure(operations)) {
    return <ScreenFailure onRetry={hasNoAccounts ? reloadAccounts : () => store.fetchOperationsDetail(id)} />;
  }
  if (RemoteData.isSuccess(account) && !account.value) {
    return <Page />;
  }
  return (
    <Page>
      {RemoteData.isSuccess(account) && account.value && RemoteData.isSuccess(operations) ? (
        <DetailAccountGeneric
          account={account.value}
          sections={toSections(operations.value)}
          emptyText={isFutureOperations ? "Vous n'avez pas d'opération à venir identifiée" : undefined}
          buttons={buttonsOf(account.value, operations.value, route, navigation)}
          loadMore={() => void store.updateListOperations(id)}
          refreshing={store.isOperationsRefreshing}
        />
      ) : (
        <OperationsLoading topSpace={32} />
      )}
    </Page>
  );
});

/**
 * Returns `[operations, store]`. The operations load once the account is known, because each product has its
 * own address at the bank.
 */
const useABMOperations = (id: string, isFuture: boolean, hasAccount: boolean) => {
  const [store, isActive] = useActiveProduct(id, isFuture);
  const operations = isActive ? store.decryptedOperations : NOT_LOADED;
  useLoadOnFocus(operations, () => store.fetchOperationsDetail(id), isActive && hasAccount);
  return [operations, store] as const;
};

const NOT_LOADED = RemoteData.initial();

const buttonsOf = (
  { labelToDisplay, produit }: Prestation,
  { bouton }: ProductOperations,
  { key, params = {} }: Props['route'],
  navigation: Props['navigation'],
): ButtonEntry[] => {
  const { idTechniquePourMobile, isFutureOperations, typePrestation, produitPrestation } = params;
  const buttons: ButtonEntry[] = [];
  if (bouton?.afficher === 'true') {
    const page = { webViewTitle: labelToDisplay, url: bouton.URL, idTechnique: idTechniquePourMobile };
    const { name, params: place } = inHomeTab(Routes.LifeInsuranceAction, page);
    buttons.push({
      id: 'urlButton',
      label: bouton.libelle,
      onPress: () => navigation.navigate(name, place),
    });
  }
  if (
    !isFutureOperations &&
    hasOperationFutureButton(produit) &&
    !shouldDisplayAvancePatrimoineShortcuts(typePrestation, produitPrestation)
  ) {
    buttons.push({
      id: 'futureOperations',
      label: 'Opérations à venir',
      // `push` opens a second screen. `navigate` would return to this one, and going back would then leave
      // the account.
      onPress: () => {
        // A second press while that screen opens must not open it twice.
        if (ReactNavigationHelper.getCurrentRoute()?.key === key) {
          navigation.push(Routes.ABMDetails, {
            idTechniquePourMobile,
            idTechnique: idTechniquePourMobile,
            isFutureOperations: true,
          });
        }
      },
    });
  }
  return buttons;
};
