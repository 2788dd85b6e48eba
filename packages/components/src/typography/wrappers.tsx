/*
 * Binds fixed flex looks to `Wrapper`, which still handles margins and centring. The look comes
 * after both in the list of styles, and the caller's style comes last, so it wins.
 */
import { StyleSheet, type ViewStyle } from 'react-native';
import { Wrapper, type WrapperProps } from './Wrapper';

const box = (look: ViewStyle) => {
  const Box = ({ style, ...props }: WrapperProps) => <Wrapper {...props} style={[look, style]} />;
  return Box;
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  flex: { flex: 1 },
  flexRow: { flex: 1, flexDirection: 'row' },
  endRow: { flexDirection: 'row', justifyContent: 'flex-end' },
  flexEndRow: { flex: 1, flexDirection: 'row', justifyContent: 'flex-end' },
  flexEnd: { flex: 1, justifyContent: 'flex-end' },
});

/**
 * These calls read `styles` while the module loads, so they must stay below it.
 */
export const RowWrapper = box(styles.row);
export const FlexWrapper = box(styles.flex);
export const FlexRowWrapper = box(styles.flexRow);
export const EndRowWrapper = box(styles.endRow);
export const FlexEndRowWrapper = box(styles.flexEndRow);
export const FlexEndWrapper = box(styles.flexEnd);
