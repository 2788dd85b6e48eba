import { Paragraph, Title, palette } from '@zq/components';
import { StyleSheet, View } from 'react-native';

type Props = { title: string; underTitle: string; amount?: string; accessibilityLabel?: string };

/**
 * Row with a limit for payments or withdrawals. An amount that doesn't fit beside its name moves below it as
 * a whole.
 */
export const Capacity = ({ title, underTitle, amount, accessibilityLabel }: Props) => (
  <View style={styles.row}>
    <View style={styles.name}>
      <Title kind="semi">{title}</Title>
      <Paragraph kind="caption">{underTitle}</Paragraph>
    </View>
    <Title
      kind="secondary"
      accessibilityRole="text"
      accessibilityLabel={accessibilityLabel}
      numberOfLines={2}
      style={styles.amount}
    >
      {amount?.replaceAll(/\s/g, '\u00a0')}
    </Title>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', marginBottom: 8 },
  name: { width: '60%', paddingRight: 8 },
  amount: { color: palette.frenchBlue },
});
