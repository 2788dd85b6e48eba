/*
 * Shows the details of one beneficiary and offers to edit them, delete them or send them money.
 * Editing requests fresh data and opens the form, deletion goes through `askForDeletion`, and
 * sending money has to pass checks of the right, the name and the zone before it leaves the page.
 * The three buttons report their press to analytics before they act. The delete button also shows
 * work under way, which it reads from two stores.
 */
import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { customSlugify } from '@zq/analytics';
import {
  Button,
  ButtonLabel,
  Icon,
  Modal,
  Page,
  Paragraph,
  StyledReverseScrollView,
  Title,
  Wrapper,
  type IconName,
} from '@zq/components';
import { RemoteData } from '@zq/core';
import { observer } from 'mobx-react-lite';
import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIsWaiting } from '@/payments/common/useChange';
import { AnalyticsService, Screens } from '@/shared/analytics';
import { trackClickHere } from '@/shared/analytics/trackClickHere';
import { Routes, type Navigation, type RouteName } from '@/shared/navigation/routes';
import { useStores } from '@/shared/store/access';
import { isOutsideSepa } from '../rules/isOutsideSepa';
import { vupriPopinEditBeneficiary, vupriPopinVI } from '../rules/popins';
import { requireRightToPay } from '../rules/requireRight';
import { MSG_ACCESS_VIREMENT_INTERNATIONAL } from '../rules/texts';
import type { BeneficiaryDetail } from '../services/beneficiaries';
import { askForDeletion } from './askForDeletion';
import { describeBeneficiary } from './describeBeneficiary';
import { ItemDetailsBeneficiary } from './ItemDetailsBeneficiary';
import { useDeleteBeneficiary } from './useDeleteBeneficiary';

type Props = {
  beneficiary: BeneficiaryDetail;
  /** Identifier or account number with which the screen was opened. */
  codeAccount: string;
  /**
   * If this is `SelectTransferDestination`, the button for sending money is disabled. Any other
   * route, or none, leaves it enabled.
   */
  previousRoute?: RouteName;
};

/** Details of a beneficiary, whom the customer can change, delete or pay. */
export const DetailsBeneficiary = observer(({ beneficiary, codeAccount, previousRoute }: Props) => {
  const { tiersStore, detailsEditBeneficiaryVupriDataStore, beneficiaryChanges } = useStores();
  const navigation = useNavigation<Navigation>();
  const deleteBeneficiary = useDeleteBeneficiary(codeAccount, beneficiary);
  const { encryptedId, nameOfBeneficiary, accountFormat, nomBanque } = beneficiary;
  // Concerns this beneficiary alone. The store of the list, by contrast, holds one deletion for
  // all of them, so the delete button also shows as loading while another beneficiary is being
  // deleted.
  const isWaiting = useIsWaiting(beneficiaryChanges.of(encryptedId));

  // Reports at each visit, including a return from the form. Without `useCallback`, each render
  // would pass a new function, and the effect would report the same visit again.
  useFocusEffect(
    useCallback(() => {
      const bank = customSlugify(nomBanque ?? '');
      void AnalyticsService.trackScreen(Screens.BeneficiaryDetails, { bank });
    }, [nomBanque]),
  );

  // Also serves the message about a missing name. The query has the form that the edit screen
  // builds from its `encryptedId` parameter, so both ask for the same data.
  const edit = () => {
    const query = { an200_idAccount: encryptedId };
    // The form sends all fields back, so it must start with what the bank has now.
    detailsEditBeneficiaryVupriDataStore.clearData(query);
    detailsEditBeneficiaryVupriDataStore.getData(query);
    navigation.navigate(Routes.VupriEditBeneficiary, { encryptedId });
  };

  // The order of the checks decides which message appears. A customer with the right `VIE` and a
  // beneficiary of format `H` passes the first two and gets the message about international
  // transfers. With `VII` and `S`, all three pass and the transfer begins. `requireRightToPay`
  // comes first and shows its own refusal, so nothing more is shown here.
  const sendMoney = () => {
    if (!requireRightToPay(accountFormat)) {
      return;
    }
    // Matches null and undefined, but not an empty name. The message receives `edit` itself, so
    // this way to the form bypasses `doTracked`.
    if (nameOfBeneficiary == null) {
      Modal.show(vupriPopinEditBeneficiary(edit));
    } else if (isOutsideSepa(accountFormat)) {
      Modal.show(vupriPopinVI(MSG_ACCESS_VIREMENT_INTERNATIONAL));
    } else {
      // Takes the account number from the loaded details. The `codeAccount` prop won't do, because
      // it can be the identifier.
      navigation.navigate(Routes.SelectTransferSource, { iban: beneficiary.codeAccount });
    }
  };

  // Returns a handler. Calling it during rendering reports nothing; both the report and the work
  // wait for the press.
  const doTracked = (action: string, work: () => void) => () => {
    trackClickHere('DetailBeneficiary', { action });
    work();
  };

  return (
    <Page>
      <Title kind="secondary" centered style={styles.title}>
        {`Compte ${beneficiary.labelToDisplay || beneficiary.label || nameOfBeneficiary || ''}`}
      </Title>
      <View style={styles.actions}>
        <Action label="Modifier" icon="ico_editer_informations_dark" onPress={doTracked('modifier', edit)} />
        <Action
          label="Supprimer"
          icon="ico_corbeille"
          isLoading={isWaiting || RemoteData.isPending(tiersStore.dataDeleteTiersInter)}
          onPress={doTracked('supprimer-beneficiaire', () => askForDeletion(deleteBeneficiary))}
        />
      </View>
      <StyledReverseScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        {describeBeneficiary(beneficiary).map(({ title, entries }) => (
          <View key={title} style={styles.section}>
            <Title kind="secondary">{title}</Title>
            {entries.map(([entry, value]) => (
              <ItemDetailsBeneficiary key={entry} title={entry} result={value} />
            ))}
          </View>
        ))}
      </StyledReverseScrollView>
      <Wrapper centered marginVertical>
        <Button
          accessibilityLabel="Envoyer de l'argent"
          disabled={previousRoute === Routes.SelectTransferDestination}
          onPress={doTracked('envoyer-de-l-argent', sendMoney)}
        >
          <ButtonLabel>Envoyer de l'argent</ButtonLabel>
        </Button>
      </Wrapper>
    </Page>
  );
});

type ActionProps = { label: string; icon: IconName; isLoading?: boolean; onPress: () => void };

const Action = ({ label, icon, isLoading, onPress }: ActionProps) => (
  <Button kind="clear" size="small" accessibilityLabel={label} loading={isLoading} onPress={onPress}>
    <Icon name={icon} size={16} style={styles.icon} />
    <Paragraph kind="semi">{label}</Paragraph>
  </Button>
);

const styles = StyleSheet.create({
  title: { marginHorizontal: 16, marginTop: 16 },
  actions: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 8, marginBottom: 12 },
  icon: { marginRight: 8 },
  section: { gap: 8 },
  content: { paddingHorizontal: 16, gap: 24 },
});
