import { StatusLed, Title } from '@zq/components';
import { StyleSheet, View } from 'react-native';

export type OrderLed = 'inProgress' | 'active' | 'inactive' | 'blocked';

/** How an order stands, in the place of a title. */
export const StatusHeaderTitle = ({
  statusLedKind,
  children,
}: {
  statusLedKind: OrderLed;
  children: string;
}) => (
  <View style={styles.row}>
    <View>
      <StatusLed kind={statusLedKind} withBorder />
    </View>
    <Title kind="secondary" kindColor="reverse" numberOfLines={1} style={styles.title}>
      {children}
    </Title>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', marginHorizontal: 8 },
  title: { flexShrink: 1, marginLeft: 8 },
});
