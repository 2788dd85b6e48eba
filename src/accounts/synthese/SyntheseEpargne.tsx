import { useNavigation } from '@react-navigation/native';
import { ActionTile, Icon, Wrapper } from '@zq/components';
import { RemoteData } from '@zq/core';
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { trackClickHere } from '@/shared/analytics/trackClickHere';
import { useIsPBUser } from '@/shared/customer/privateBank';
import { Routes, type Navigation } from '@/shared/navigation/routes';
import { KeptRoom } from '../loading/KeptRoom';
import { RemoteContent } from '../loading/RemoteContent';
import type { AccountsListAnswer } from '../prestation';
import { selectSyntheseEpargne, selectSyntheseParGroupeProduit } from '../selectors';
import { AccountSections } from '../tiles/AccountSections';
import { useAccounts } from '../useAccounts';

type Props = {
  /** Below the accounts, or below what stands for them. */
  children?: ReactNode;
};

/** All that the customer has put aside, in one list. */
export const SyntheseEpargne = observer(({ children }: Props) => {
  const [prestations, reload] = useAccounts(selectSavings);
  const [isPrivateBank] = useIsPBUser();

  return (
    <KeptRoom isLoading={!RemoteData.isSettled(prestations)}>
      <RemoteContent data={prestations} reload={reload}>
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
