/*
 * Shows the customer's accounts at other banks under the name of each bank, with buttons to add
 * more. The list comes from the shared store through `useExternalAccounts`, and `RemoteContent`
 * hands it over once it has loaded. Each bank works out once whether it is disabled, and that
 * single value drives the sign-in notice, the add button and whether its accounts react to a
 * press.
 */
import { getBankIcon, RemoteContent, ShadowWrapper, Title, Wrapper } from '@zq/components';
import { ReactNavigationHelper } from '@zq/core';
import { observer } from 'mobx-react-lite';
import { trackClickHere } from '@/shared/analytics/trackClickHere';
import { Routes } from '@/shared/navigation/routes';
import { getIconAndTextByAccountType } from '../emptyAccounts';
import { EmptyListMessage } from '../EmptyListMessage';
import { LoadingAccount } from '../loading/placeholders';
import { Account } from '../tiles/Account';
import { AddAccountButton, AddExternalBank } from './AddButtons';
import { BankDisabledSection } from './BankDisabledSection';
import {
  isSectionDisabled,
  selectBanks,
  shouldDisplayButtonAddAccount,
  type BanqueExterne,
  type CompteExterne,
} from './records';
import { useExternalAccounts } from './useExternalAccounts';

/** List of the customer's accounts at other banks, grouped by bank. */
export const ExternalAccountSynthesis = observer(({ isFromWidget }: { isFromWidget: boolean }) => {
  // `selectBanks` keeps the same identity between renders, so the memo inside the hook holds. An
  // inline function here would repeat the selection at every render.
  const [banks, retry] = useExternalAccounts(selectBanks);
  return (
    <RemoteContent data={banks} reload={retry} Loading={LoadingAccount}>
      {(list) =>
        list.length > 0 ? (
          <Wrapper marginVertical={24}>
            {list.map((bank) => (
              <Bank key={bank.retrieverId} bank={bank} />
            ))}
            {!isFromWidget && <AddExternalBank />}
          </Wrapper>
        ) : (
          <NoBank />
        )
      }
    </RemoteContent>
  );
});

const NoBank = () => {
  // With no bank at all, the button to add one appears in the widget too, whereas a filled list
  // leaves it out there.
  const { iconNotEnoughMoney, textNotEnoughMoney } = getIconAndTextByAccountType('COMPTES_EXTERNES');
  return (
    <>
      <EmptyListMessage icon={iconNotEnoughMoney} paragraph={textNotEnoughMoney} />
      <AddExternalBank />
    </>
  );
};

const Bank = ({ bank }: { bank: BanqueExterne }) => {
  // For example, LOGIN_FAILED with `webScrappingAvailable` true gives true: the add button goes
  // and the accounts can't be pressed. A null `compteExterneDtos` simply shows no accounts.
  const isDisabled = isSectionDisabled(bank);
  return (
    <>
      {!!bank.libelleBanque && (
        <>
          <Wrapper marginHorizontal marginVertical={8}>
            <Title kind="semi">{bank.libelleBanque}</Title>
          </Wrapper>
          {isDisabled && <BankDisabledSection bank={bank} />}
        </>
      )}
      {bank.compteExterneDtos?.map((account) => (
        <ShadowWrapper key={account.id} kind="medium" marginHorizontal>
          <ExternalAccount account={account} codeBank={bank.codeBanque} isDisabled={isDisabled} />
        </ShadowWrapper>
      ))}
      {!isDisabled && shouldDisplayButtonAddAccount(bank) && <AddAccountButton bank={bank} />}
    </>
  );
};

type ExternalAccountProps = { account: CompteExterne; codeBank: string; isDisabled: boolean };

/** Account at another bank. A press opens its operations if the bank has a page for them. */
const ExternalAccount = ({ account, codeBank, isDisabled }: ExternalAccountProps) => {
  const open = () => {
    trackClickHere('OperationsDetailCompteExterne');
    ReactNavigationHelper.navigate(Routes.ExternalAccounts, { prestationId: account.id });
  };
  // An empty `lastBalanceDate` would leave the word "au" alone, so the flag hides the date then.
  // It also hides it for a disabled bank, which sends no new data.
  return (
    <Account
      label={account.labelToDisplay}
      numeroCompteFormate={account.numeroCompte}
      soldeTotal={account.montant}
      devise={account.devise}
      icon={getBankIcon(codeBank)}
      isDisabled={isDisabled}
      displayDateActualisation={!isDisabled && !!account.lastBalanceDate}
      dateActualisation={`au ${account.lastBalanceDate}`}
      onPress={account.detail && !isDisabled ? open : undefined}
    />
  );
};
