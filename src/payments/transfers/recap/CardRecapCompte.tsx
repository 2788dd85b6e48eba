/*
 * Shows one account of a transfer in the recap: its name, its bank's icon and its IBAN, inside a
 * card that can be edited. The outer component unpacks the account record and the inner one draws
 * plain values, so it can also be used without a record or a pencil. When there is a result of the
 * name check, the layout changes to show which name was compared.
 */
import { Icon, Paragraph, getBankIcon, getBankName } from '@zq/components';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { EditCard } from '../components/EditCard';
import type { VopInformation } from '../components/payeeInformation';
import { formatIBAN } from '../rules/iban';
import { getAccountRoleForHuman, type AccountRoleInTransfer } from '../rules/types';
import type { VupriAccount } from '../services/records';

/**
 * Shared by both components. The presence of `vopInformation` alone decides whether the icon of
 * the check appears.
 */
type Role = { accountRole: AccountRoleInTransfer; vopInformation?: VopInformation };

/**
 * With null as `data`, nothing is drawn, not even an empty card.
 */
type Props = Role & { data: VupriAccount | null; isLocked?: boolean; onPress: () => void };

/** Account in the recap, with a pencil to choose another one. */
export const CardRecapCompte = memo(
  ({ data, accountRole, vopInformation, isLocked, onPress }: Props) =>
    data && (
      <EditCard
        onEditPress={onPress}
        isLocked={isLocked}
        editAccessibilityLabel={`Modifier le compte ${getAccountRoleForHuman(accountRole)}`}
      >
        <ContentCardRecap
          iban={data.iban}
          codeBanque={data.codeBanque}
          libelle={data.libelleToDisplay}
          fullName={data.nomBeneficiaire}
          accountRole={accountRole}
          vopInformation={vopInformation}
        />
      </EditCard>
    ),
);

/**
 * Each value may be missing. Without an IBAN, the spoken label leaves out its "IBAN" part
 * altogether.
 */
type ContentProps = Role & {
  iban?: string | null;
  codeBanque?: string | null;
  libelle?: string | null;
  fullName?: string | null;
};

/**
 * Takes separate texts instead of the record, so `memo` can skip a render when a new record holds
 * the same values.
 */
export const ContentCardRecap = memo(
  ({ iban, codeBanque, libelle, fullName, accountRole, vopInformation }: ContentProps) => {
    // The VOP compares the full name, so the full name stands beside the result and the customer's own label
    // above it.
    const comparedName = vopInformation && fullName && fullName !== libelle ? fullName : undefined;
    // With a check result, a label "A" and a full name "B", "A" stands small on top and "B" beside
    // the icon. If both are equal, or there is no result, the label appears once. The group is
    // read out as one element, from its own label.
    return (
      <View
        accessible
        role="group"
        accessibilityLabel={`Compte ${getAccountRoleForHuman(accountRole)} ${getBankName(codeBanque)} ${libelle ?? ''}${iban ? `. IBAN : ${iban}` : ''}`}
        style={styles.content}
      >
        {comparedName && (
          <Paragraph kind="tiny" centered>
            {libelle}
          </Paragraph>
        )}
        <View style={styles.line}>
          {vopInformation && <Icon name={vopInformation.icon} size={24} />}
          <Paragraph kind="semi" centered style={styles.text}>
            {comparedName ?? libelle}
          </Paragraph>
        </View>
        <View style={styles.line}>
          <Icon name={getBankIcon(codeBanque)} size={16} />
          <Paragraph kind="caption" centered style={styles.text}>
            {formatIBAN(iban)}
          </Paragraph>
        </View>
      </View>
    );
  },
);

/**
 * `flexShrink` lets a long name wrap beside its icon instead of running past the edge.
 */
const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 4 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { flexShrink: 1 },
});
