import { OperationTile } from '@zq/components';
import { memo, useCallback, type ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

type Props = Omit<ComponentProps<typeof OperationTile>, 'iconBadge' | 'onPressOperation'> & {
  idOpe: string;
  /** Absent for an operation that has no more to show. */
  onPress?: (idOpe: string) => void;
};

/** An operation as a row of a list; it is drawn again only when one of its plain values changes. */
export const CardOperation = memo(({ idOpe, onPress, ...tile }: Props) => {
  const press = useCallback(() => onPress?.(idOpe), [onPress, idOpe]);
  return (
    <View style={styles.row}>
      <OperationTile {...tile} iconBadge="input-valid" onPressOperation={onPress && press} />
    </View>
  );
});

const styles = StyleSheet.create({ row: { marginHorizontal: 16 } });
