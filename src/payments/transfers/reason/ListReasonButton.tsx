import { ReasonButton } from '@zq/components';
import { StyleSheet, View } from 'react-native';

export const ReasonOfTransferButtonLabel = {
  Loyer: 'Loyer',
  Epargne: 'Epargne',
  Facture: 'Facture',
  Anniversaire: 'Anniversaire',
  Remboursement: 'Remboursement',
} as const;

const reasons = Object.values(ReasonOfTransferButtonLabel);

/** Buttons for the usual reasons. One stays selected if the customer adds text to it, as in "Loyer mars". */
export const ListReasonButton = ({
  reason = '',
  onPress,
}: {
  reason?: string;
  onPress: (label: string) => void;
}) => (
  <View style={styles.chips}>
    {reasons.map((label) => (
      <ReasonButton key={label} label={label} isFocused={reason.startsWith(label)} onPress={onPress} />
    ))}
  </View>
);

/** The negative margin makes up for the margin around each button. */
const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: -3, marginVertical: 8 },
});
