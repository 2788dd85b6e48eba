import { Button, ButtonLabel, Wrapper } from '@zq/components';
import { ReactNavigationHelper } from '@zq/core';
import { StyleSheet } from 'react-native';
import { trackClickHere } from '@/shared/analytics/trackClickHere';
import { Routes } from '@/shared/navigation/routes';
import { useStores } from '@/shared/store/access';
import { buildAddExternallAccountUrlWebscrapping } from './pages';
import type { BanqueExterne } from './records';

// The list is emptied once its screen is covered: it loads again on the way back, with what was added.

/** Leads to a further account at a bank that the customer has added. */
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

/** Leads to the banks that the customer can add. */
export const AddExternalBank = () => {
  const { externalAccountsStore } = useStores();
  const add = () => {
    // The bank's page is the current screen as soon as it is asked for.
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
