/*
 * Shows the customer's savings as one list, or a tile that leads to the offers when there are
 * none. `useAccounts` applies `selectSavings` to the shared list of accounts, and `RemoteContent`
 * draws the outcome. Private bank customers get another tracking name and another destination.
 */
import { useNavigation } from '@react-navigation/native';
import { ActionTile, Icon, RemoteContent, Wrapper } from '@zq/components';
import { RemoteData } from '@zq/core';
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { trackClickHere } from '@/shared/analytics/trackClickHere';
import { useIsPBUser } from '@/shared/customer/privateBank';
import { Routes, type Navigation } from '@/shared/navigation/routes';
import { KeptRoom } from '../loading/KeptRoom';
import { LoadingAccount } from '../loading/placeholders';
import type { AccountsListAnswer } from '../prestation';
import { selectSyntheseEpargne, selectSyntheseParGroupeProduit } from '../selectors';
import { AccountSections } from '../tiles/AccountSections';
import { useAccounts } from '../useAccounts';

type Props = {
  /** Shown below the accounts, or below the tile that replaces them. */
  children?: ReactNode;
};

/** List of all the customer's savings. */
export const SyntheseEpargne = observer(({ children }: Props) => {
  // `selectSavings` builds a new array on each call, so it is defined outside the component. An
  // inline function would give `useAccounts` a new selector, and hence a changed selection, on
  // each render.
  const [prestations, reload] = useAccounts(selectSavings);
  const [isPrivateBank] = useIsPBUser();

  // `children` are rendered inside the success function, so they come with the loaded list, empty
  // or not, and not before it.
  return (
    <KeptRoom isLoading={!RemoteData.isSettled(prestations)}>
      <RemoteContent data={prestations} reload={reload} Loading={LoadingAccount}>
        {(savings) => (
          <>
            {savings.length > 0 ? (
              <AccountSections
                prestations={savings}
                trackClick={() => trackClickHere(isPrivateBank ? 'InvestAccount' : 'EpargneAccount')}
              />
            ) : (
              <NoSavings isPrivateBank={isPrivateBank} />
            )}
            {children}
          </>
        )}
      </RemoteContent>
    </KeptRoom>
  );
});

/** Joins the three families into one list, because the gap below an account depends on the next one. */
const selectSavings = (answer: AccountsListAnswer) =>
  selectSyntheseEpargne(selectSyntheseParGroupeProduit(answer)).flatMap(({ prestations }) =>
    prestations.filter(Boolean),
  );

/**
 * Stands in for the list when it is empty. The route depends on the customer: `Investir` for the
 * private bank, `Epargner` for the others.
 */
const NoSavings = ({ isPrivateBank }: { isPrivateBank: boolean }) => {
  const navigation = useNavigation<Navigation>();
  return (
    <Wrapper marginHorizontal={12}>
      <ActionTile
        Icon={SavingsIcon}
        titleText="Placer son argent"
        subTitleText="Préparer, anticiper ou faire fructifier"
        onPress={() => navigation.navigate(isPrivateBank ? Routes.Investir : Routes.Epargner)}
      />
    </Wrapper>
  );
};

/**
 * Kept at module level so that its identity is stable. A component created during render would
 * count as a new type each time and be mounted again.
 */
const SavingsIcon = () => <Icon name="ico_savings" size={32} />;
