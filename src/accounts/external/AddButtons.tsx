import { Button, ButtonLabel, Wrapper } from '@zq/components';
import { ReactNavigationHelper } from '@zq/core';
import { StyleSheet } from 'react-native';
import { trackClickHere } from '@/shared/analytics/trackClickHere';
import { Routes } from '@/shared/navigation/routes';
import { useStores } from '@/shared/store/access';
import { buildAddExternallAccountUrlWebscrapping } from './pages';
import type { BanqueExterne } from './records';

// Both buttons empty the list of accounts, so that it loads again when the customer returns. They open the
// page first, because a visible list would load at once, still without the new account.

/** Button that adds an account at a bank the customer has already added. */
export const AddAccountButton = ({ bank }: { bank: BanqueExterne }) => {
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

/** Button that opens the choice of banks to add. */
export const AddExternalBank = () => {
  const { externalAccountsStore } = useStores();
  const add = () => {
    // Checked before `navigate`, which changes the current route at once.
    if (ReactNavigationHelper.getCurrentRoute()?.name === Routes.HomeHub) {
      trackClickHere('AddABankDepuisWidget');
    }
    ReactNavigationHelper.navigate(Routes.AddExternalBank);
    externalAccountsStore.reset();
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
