/*
 * Shows a phone icon and, beside it, the number exactly as the caller passes it. Without a number,
 * the icon stands alone.
 */
import { Icon, Paragraph, RowWrapper } from '@zq/components';
import { StyleSheet } from 'react-native';

export const PhoneNumber = ({ phoneNumber }: { phoneNumber?: string }) => (
  <RowWrapper centered style={styles.row}>
    <Icon name="ico_phone" style={styles.icon} />
    <Paragraph kind="semi">{phoneNumber}</Paragraph>
  </RowWrapper>
);

const styles = StyleSheet.create({
  row: { alignItems: 'center' },
  icon: { width: 16, height: 25, marginRight: 8 },
});
