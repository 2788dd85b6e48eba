/*
 * Draws an account by its technical id, taking the data from the shared list of accounts instead
 * of from the caller. As an observer it redraws when the list changes. `toAccountProps` maps an
 * account to the props of the tile and also serves rows that have no id to look up.
 */
import { useNavigation } from '@react-navigation/native';
import type { WrapperProps } from '@zq/components';
import { RemoteData } from '@zq/core';
import { observer } from 'mobx-react-lite';
import { useCallback } from 'react';
import type { Navigation } from '@/shared/navigation/routes';
import { navigateToAccountDetails } from '../accountNavigation';
import type { AccountsListAnswer, Prestation, PrestationType } from '../prestation';
import { isAmountPrestationDisplayed } from '../prestationRules';
import { selectAccount, selectSyntheseParGroupeProduit } from '../selectors';
import { useAccounts } from '../useAccounts';
import { Account } from './Account';

type Props = {
  idTechnique: string;
  typePrestation?: PrestationType;
  kind?: WrapperProps['kind'];
  trackClick?: () => void;
};

/** Tile of the account with this id. Empty while the list of accounts doesn't contain it. */
export const ZqAccount = observer(({ idTechnique, typePrestation, kind, trackClick }: Props) => {
  const navigation = useNavigation<Navigation>();
  // The selector changes only with the id, so other renders don't repeat the search.
  const [account] = useAccounts(
    useCallback(
      (answer: AccountsListAnswer) => selectAccount(idTechnique)(selectSyntheseParGroupeProduit(answer)),
      [idTechnique],
    ),
  );
  // Loading, failure and an unknown id all end here. The tile shows no error of its own, so that
  // is left to the surrounding list.
  if (!RemoteData.isSuccess(account) || !account.value) {
    return null;
  }
  const prestation = account.value;
  // Tracking runs before the navigation, and is skipped if the caller gave no `trackClick`.
  const open = () => {
    trackClick?.();
    navigateToAccountDetails(prestation, navigation);
  };
  // `toAccountProps` sets `isLastItem` from the cards: false for an account with two cards, as
  // they continue below the tile, and true for one without. The type comes from the caller's prop,
  // not from the account found.
  return (
    <Account
      {...toAccountProps(prestation)}
      typePrestation={typePrestation}
      kind={kind}
      displayAmount={isAmountPrestationDisplayed(prestation)}
      isClosed={prestation.ferme}
      onPress={open}
    />
  );
});

/** Returns the props of the tile for an account. */
export const toAccountProps = (prestation: Prestation) => ({
  label: prestation.labelToDisplay,
  numeroCompteFormate: prestation.numeroCompteFormate,
  soldeTotal: prestation.soldes?.soldeTotal,
  soldeActuel: prestation.soldes?.soldeActuel,
  devise: prestation.soldes?.devise,
  etatPrestation: prestation.etatPrestation,
  dateSuspension: prestation.dateSuspension,
  montantPlafond: prestation.montantPlafond,
  plafondDefini: prestation.plafondDefini,
  cartes: prestation.cartes,
  isLastItem: !prestation.cartes?.length,
});
