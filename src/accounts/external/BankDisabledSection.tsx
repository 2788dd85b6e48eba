import { Button, ButtonLabel, FlexParagraph, Icon, Modal, RowWrapper, Tile, Wrapper } from '@zq/components';
import { ReactNavigationHelper, RemoteData, isSignInMissing } from '@zq/core';
import { StyleSheet } from 'react-native';
import { trackClickHere } from '@/shared/analytics/trackClickHere';
import { Routes } from '@/shared/navigation/routes';
import { useTask } from '@/shared/presence/useTask';
import { remoteConfig } from '@/shared/remote-config';
import { useStores } from '@/shared/store/access';
import { buildReAuthenticateUrlDSP2Webview, buildReAuthenticateUrlWebscraping } from './pages';
import { isDsp2ActionRequired, type BanqueExterne } from './records';

/**
 * Notice that asks the customer to sign in again at another bank. Until then, that bank sends no new data.
 */
export const BankDisabledSection = ({ bank }: { bank: BanqueExterne }) => {
  const [reauthenticate, isBusy] = useReauthentication(bank);
  return (
    <Wrapper marginHorizontal kind="medium">
      <Tile innerStyle={styles.tile}>
        <RowWrapper kind="regular" style={styles.notice}>
          <Icon name="picto_alert" size={32} />
          <FlexParagraph>
            Vous pourrez retrouver vos soldes et vos détails d’opérations, en vous réauthentifiant maintenant.
          </FlexParagraph>
        </RowWrapper>
        <Wrapper centered>
          <Button
            kind="dark-outline"
            size="small"
            loading={isBusy}
            accessibilityLabel="Me réauthentifier"
            onPress={reauthenticate}
          >
            <ButtonLabel>Me réauthentifier</ButtonLabel>
          </Button>
        </Wrapper>
      </Tile>
    </Wrapper>
  );
};

const useReauthentication = (bank: BanqueExterne) => {
  const { externalAccountsStore } = useStores();
  return useTask(async (isWanted) => {
    if (!isDsp2ActionRequired(bank)) {
      openReauthentication('Webscraping', buildReAuthenticateUrlWebscraping(bank));
    } else if (remoteConfig.getBoolean('reauth_dsp2_webview_enabled')) {
      // A page of our bank leads to the other one.
      openReauthentication('Dsp2', buildReAuthenticateUrlDSP2Webview(bank));
    } else {
      const urls = await externalAccountsStore.fetchUrlsAddAccountDsp2(bank.codeBanque);
      if (RemoteData.isInitial(urls) || (RemoteData.isFailure(urls) && isSignInMissing(urls.error))) {
        // A reset ended the request, or the customer gave up a sign-in. Neither needs a message or a new
        // list.
        return;
      }
      // A customer who has left the screen must see neither the page nor the message.
      if (isWanted()) {
        if (RemoteData.isSuccess(urls)) {
          openReauthentication('Dsp2', urls.value[bank.codeBanque]);
        } else {
          showFailure();
        }
      }
    }
    externalAccountsStore.reset();
  });
};

const openReauthentication = (way: 'Dsp2' | 'Webscraping', url: string) => {
  trackClickHere(`Reauthentification${way}`);
  ReactNavigationHelper.navigate(Routes[`${way}Reauth`], { url });
};

const showFailure = () =>
  Modal.show({
    uniqueID: 'modal_error_add_bank_dsp2',
    modalKind: 'error',
    modalProps: { isVisible: true },
    modalChildren: "Erreur lors de l'ajout d'une banque. Veuillez renouveler votre demande ultérieurement.",
    contentProps: { primaryButton: { text: 'Fermer' } },
  });

const styles = StyleSheet.create({
  tile: { flexDirection: 'column' },
  notice: { alignItems: 'center', columnGap: 12 },
});
