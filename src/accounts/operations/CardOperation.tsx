import { OperationTile } from '@zq/components';
import { memo, useCallback, type ComponentProps } from 'react';
import { StyleSheet } from 'react-native';

type Props = Omit<
  ComponentProps<typeof OperationTile>,
  'iconBadge' | 'onPressOperation' | 'onPressPointage' | 'style'
> & {
  idOpe: string;
  /**
   * Position of the row in the list. It replaces the id, because the bank may send none or the same one
   * twice.
   */
  row?: number;
  /** Undefined if the operation has no details. */
  onPress?: (row: number) => void;
  /** Runs when the customer changes a tick. `initialStatus` is the tick that the bank knows. */
  onPoint?: (idOpe: string, pointed: boolean, initialStatus: boolean) => void;
};

/** Row for an operation. It renders again only if one of its props changes. */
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
