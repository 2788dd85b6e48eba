import { useNavigation } from '@react-navigation/native';
import { ActionTile, Icon, RemoteCommonError, Wrapper } from '@zq/components';
import { RemoteData } from '@zq/core';
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { Routes, type Navigation } from '@/navigation/routes';
import { LoadingAccount } from '../loading/placeholders';
import type { AccountsListAnswer } from '../prestation';
import { useIsPBUser } from '../privateBank';
import { selectSyntheseEpargne, selectSyntheseParGroupeProduit } from '../selectors';
import { AccountSections } from '../tiles/AccountSections';
import { trackClickHere } from '../trackClickHere';
import { useAccounts } from '../useAccounts';

type Props = {
  /** Below the accounts, or below what stands for them. */
  children?: ReactNode;
};

/** All that the customer has put aside, in one list. */
export const SyntheseEpargne = observer(({ children }: Props) => {
  const [prestations, reload] = useAccounts(selectSavings);
  const [isPrivateBank] = useIsPBUser();

  if (RemoteData.isFailure(prestations)) {
    return (
      <Wrapper centered>
        <RemoteCommonError onPress={reload} />
      </Wrapper>
    );
  }
  if (!RemoteData.isSuccess(prestations)) {
    return <LoadingAccount />;
  }
  return (
    <>
      {prestations.value.length > 0 ? (
        <AccountSections
          prestations={prestations.value}
          trackClick={() => trackClickHere(isPrivateBank ? 'InvestAccount' : 'EpargneAccount')}
        />
      ) : (
        <NoSavings isPrivateBank={isPrivateBank} />
      )}
      {children}
    </>
  );
});

/** The three families are one list: what stands next to what also decides the gaps. */
const selectSavings = (answer: AccountsListAnswer) =>
  selectSyntheseEpargne(selectSyntheseParGroupeProduit(answer)).flatMap(({ prestations }) =>
    prestations.filter(Boolean),
  );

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

const SavingsIcon = () => <Icon name="ico_savings" size={32} />;
