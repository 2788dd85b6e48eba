import { OperationTile } from '@zq/components';
import { memo, useCallback, type ComponentProps } from 'react';
import { StyleSheet } from 'react-native';

type Props = Omit<
  ComponentProps<typeof OperationTile>,
  'iconBadge' | 'onPressOperation' | 'onPressPointage' | 'style'
> & {
  idOpe: string;
  /** Where the row stands in its list: the bank may give no ids, or the same one twice. */
  row?: number;
  /** Absent for an operation that has no more to show. */
  onPress?: (row: number) => void;
  /** Told, in pointing mode, of the tick that the customer wants, and of the one that the bank knows. */
  onPoint?: (idOpe: string, pointed: boolean, initialStatus: boolean) => void;
};

/** An operation as a row of a list; it is drawn again only when one of its plain values changes. */
export const CardOperation = memo(({ idOpe, row = 0, onPress, onPoint, ...tile }: Props) => {
  const { displayIconBadge = false, isOperationCategorisable, isPointingOperationModeEnabled } = tile;
  const open = useCallback(() => onPress?.(row), [onPress, row]);
  const point = useCallback(
    (pointed: boolean) => onPoint?.(idOpe, pointed, displayIconBadge),
    [onPoint, idOpe, displayIconBadge],
  );
  const press = isPointingOperationModeEnabled ? isOperationCategorisable && point : onPress && open;
  return (
    <OperationTile
      {...tile}
      iconBadge="input-valid"
      onPressOperation={press || undefined}
      onPressPointage={point}
      style={styles.row}
    />
  );
});

const styles = StyleSheet.create({ row: { marginHorizontal: 16 } });
