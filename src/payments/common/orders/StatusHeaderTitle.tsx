/*
 * Puts a status light with a border before a title in reverse colours. The title stays on one line
 * and shrinks beside the light.
 */
import { StatusLed, Title } from '@zq/components';
import { StyleSheet, View } from 'react-native';
import { useTitleSize } from '@/shared/navigation/header';

export type OrderLed = 'inProgress' | 'active' | 'inactive' | 'blocked';

/** Status of an order, shown as the title of a page. */
export const StatusHeaderTitle = ({
  statusLedKind,
  children,
}: {
  statusLedKind: OrderLed;
  /**
   * Must be a plain string, because `useTitleSize` also receives it to choose the style of the
   * title.
   */
  children: string;
}) => (
  <View style={styles.row}>
    <View>
      <StatusLed kind={statusLedKind} withBorder />
    </View>
    <Title
      kind="secondary"
      kindColor="reverse"
      numberOfLines={1}
      style={[styles.title, useTitleSize(children)]}
    >
      {children}
    </Title>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', marginHorizontal: 8 },
  title: { flexShrink: 1, marginLeft: 8 },
});
