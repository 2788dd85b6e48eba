import {
  Button,
  ButtonLabel,
  RemoteCommonError,
  ShadowWrapper,
  Title,
  Wrapper,
  getBankIcon,
} from '@zq/components';
import { ReactNavigationHelper, RemoteData } from '@zq/core';
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { Routes } from '@/navigation/routes';
import { useStores } from '@/store/access';
import { EmptyListMessage } from '../EmptyListMessage';
import { getIconAndTextByAccountType } from '../emptyAccounts';
import { LoadingAccount } from '../loading/placeholders';
import { Account } from '../tiles/Account';
import { trackClickHere } from '../trackClickHere';
import { BankDisabledSection } from './BankDisabledSection';
import { buildAddExternallAccountUrlWebscrapping } from './pages';
import {
  isSectionDisabled,
  selectBanks,
  shouldDisplayButtonAddAccount,
  type BanqueExterne,
  type CompteExterne,
} from './records';
import { useExternalAccounts } from './useExternalAccounts';

/** The customer's accounts at other banks, each under the name of its bank. */
export const ExternalAccountSynthesis = observer(({ isFromWidget }: { isFromWidget: boolean }) => {
  const [banks, retry] = useExternalAccounts(selectBanks);
  if (RemoteData.isFailure(banks)) {
    return (
      <Wrapper centered>
        <RemoteCommonError onPress={retry} />
      </Wrapper>
    );
  }
  if (!RemoteData.isSuccess(banks)) {
    return <LoadingAccount />;
  }
  if (banks.value.length === 0) {
    const { iconNotEnoughMoney, textNotEnoughMoney } = getIconAndTextByAccountType('COMPTES_EXTERNES');
    return (
      <>
        <EmptyListMessage icon={iconNotEnoughMoney} paragraph={textNotEnoughMoney} />
        <AddExternalBank />
      </>
    );
  }
  return (
    <Wrapper marginVertical={24}>
      {banks.value.map((bank) => (
        <Bank key={bank.retrieverId} bank={bank} />
      ))}
      {!isFromWidget && <AddExternalBank />}
    </Wrapper>
  );
});

const Bank = ({ bank }: { bank: BanqueExterne }) => {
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

/** Opens only where the bank can show its operations. */
const ExternalAccount = ({ account, codeBank, isDisabled }: ExternalAccountProps) => {
  const open = () => {
    trackClickHere('OperationsDetailCompteExterne');
    ReactNavigationHelper.navigate(Routes.ExternalAccounts, { prestationId: account.id });
  };
  return (
    <Account
      label={account.labelToDisplay}
      numeroCompteFormate={account.numeroCompte}
      soldeTotal={account.montant}
      devise={account.devise}
      icon={getBankIcon(codeBank)}
      isDisabled={isDisabled}
      displayDateActualisation={!isDisabled}
      dateActualisation={`au ${account.lastBalanceDate}`}
      onPress={account.detail && !isDisabled ? open : undefined}
    />
  );
};

const AddAccountButton = ({ bank }: { bank: BanqueExterne }) => {
  const { externalAccountsStore } = useStores();
  const add = () => {
    ReactNavigationHelper.navigate(Routes.AddExternalBankAccount, {
      url: buildAddExternallAccountUrlWebscrapping(bank),
    });
    externalAccountsStore.reset();
    trackClickHere('AddAccount');
  };
  return (
    <Wrapper marginHorizontal kind="medium" style={styles.right}>
      <Button kind="textWithLine" size="small" accessibilityLabel="Ajouter un compte" onPress={add}>
        <ButtonLabel>Ajouter un compte</ButtonLabel>
      </Button>
    </Wrapper>
  );
};

const AddExternalBank = () => {
  const { externalAccountsStore } = useStores();
  const add = () => {
    ReactNavigationHelper.navigate(Routes.AddExternalBank);
    externalAccountsStore.reset();
    if (ReactNavigationHelper.getCurrentRoute()?.name === Routes.HomeHub) {
      trackClickHere('AddABankDepuisWidget');
    }
  };
  return (
    <Wrapper centered marginVertical>
      <Button size="small" accessibilityLabel="Ajouter une banque" onPress={add}>
        <ButtonLabel>Ajouter une banque</ButtonLabel>
      </Button>
    </Wrapper>
  );
};

const styles = StyleSheet.create({ right: { alignItems: 'flex-end' } });
