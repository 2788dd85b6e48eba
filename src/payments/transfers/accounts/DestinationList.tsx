/*
 * Lets the customer choose where a transfer goes. The accounts from the store, together with the
 * Wero entry, fill an `AccountChoice`. A press on an account runs checks that either save it and
 * move on, or open a dialog that explains what is missing.
 */
import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { InfoBox, Modal, Wrapper } from '@zq/components';
import { observer } from 'mobx-react-lite';
import { useCallback, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { EmptyListMessage } from '@/accounts/EmptyListMessage';
import { SignatureModal } from '@/security/signature/SignatureModal';
import { Routes, type Navigation } from '@/shared/navigation/routes';
import { useStores } from '@/shared/store/access';
import { isOutsideSepa } from '../rules/isOutsideSepa';
import { vupriPopinEditBeneficiary, vupriPopinVI } from '../rules/popins';
import { requireRight } from '../rules/requireRight';
import { MSG_ACCESS_VIREMENT_INTERNATIONAL } from '../rules/texts';
import type { VupriAccount } from '../services/records';
import { AccountChoice } from './AccountChoice';
import { AccountListItem } from './AccountListItem';
import { isWeroItem, withWeroItem } from './accountSearch';
import { BtnAddBeneficiary } from './BtnAddBeneficiary';
import { TileWeroViPon } from './TileWeroViPon';

export const DestinationList = observer(() => {
  const { vupriStore, resetTunnelWero } = useStores();
  const choose = useChooseBeneficiary();
  // Runs on each return to this screen, so that a Wero payment begun earlier leaves nothing
  // behind. `useCallback` keeps the effect from running again on each render.
  useFocusEffect(useCallback(() => resetTunnelWero(), [resetTunnelWero]));

  const { listeBeneficiairesEtEmetteurs: accounts, vopDisabled } = vupriStore;
  // Null passes through and stands for accounts that aren't loaded yet. The memo also protects the
  // search, because `AccountChoice` clears the term when it gets another array.
  const entries = useMemo(() => accounts && withWeroItem(accounts), [accounts]);
  // The `SignatureModal` stands next to the list, because `BtnAddBeneficiary` shows its questions
  // there.
  return (
    <>
      <AccountChoice
        title={'Vers quel\nbénéficiaire ?'}
        accounts={entries}
        renderAccount={(entry) =>
          isWeroItem(entry) ? (
            <TileWeroViPon />
          ) : (
            <AccountListItem item={entry} onPress={choose} showAccountBalance />
          )
        }
        whenEmpty={
          <EmptyListMessage icon="ico_userProfile" paragraph="Vous n'avez pas encore ajouté de bénéficiaire">
            <Wrapper marginVertical={24} centered>
              <BtnAddBeneficiary />
            </Wrapper>
          </EmptyListMessage>
        }
        nothingFound="Aucun bénéficiaire ne correspond à votre recherche"
      >
        {!!accounts?.length && (
          <View style={styles.add}>
            <BtnAddBeneficiary />
          </View>
        )}
        {vopDisabled && (
          <InfoBox>
            {
              "La Banque n'assure pas de contrôle de concordance entre l'identité du bénéficiaire et l'IBAN fourni."
            }
          </InfoBox>
        )}
      </AccountChoice>
      <SignatureModal />
    </>
  );
});

/**
 * Returns the reaction to a chosen account. The order of the checks matters: an account outside
 * SEPA never reaches the store from here, whether or not it has a name.
 */
const useChooseBeneficiary = () => {
  const { vupriStore } = useStores();
  const { navigate } = useNavigation<Navigation>();
  return (account: VupriAccount): void => {
    const { formatCompte, nomBeneficiaire, soldeToDisplay, codeCompte, codeBanque } = account;
    if (isOutsideSepa(formatCompte)) {
      // The dialog appears only if the customer has the right. No branch goes on to the next step
      // for such an account.
      if (requireRight('VIE')) {
        Modal.show(vupriPopinVI(MSG_ACCESS_VIREMENT_INTERNATIONAL));
      }
    } else if (nomBeneficiaire !== null || soldeToDisplay !== null) {
      // Either a name or a balance is enough. The store receives the account together with the
      // means to open the next screen.
      vupriStore.editCompteBeneficiaire(account, (route) => navigate(route));
    } else {
      // With neither a name nor a balance, the customer first has to complete the beneficiary. The
      // previous route is passed along, so that the details screen knows where they came from.
      const nameIt = () =>
        navigate(Routes.VupriDetailsBeneficiary, {
          codeAccount: codeCompte,
          codeRib: codeBanque,
          previousRoute: Routes.SelectTransferDestination,
        });
      Modal.show(vupriPopinEditBeneficiary(nameIt));
    }
  };
};

const styles = StyleSheet.create({ add: { alignItems: 'flex-end' } });
