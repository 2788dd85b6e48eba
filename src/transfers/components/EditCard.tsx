/*
 * Lays out content in a row, with an edit button after it only if `onEditPress` is given. `memo`
 * skips a redraw only while the parent passes the same `children` and the same function, not
 * merely equal ones.
 */
import { FlexWrapper, PressableIcon } from '@zq/components';
import { memo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

type Props = { children: ReactNode; onEditPress?: () => void; editAccessibilityLabel: string };

/** A row that has a pencil when the customer can change what it says. */
export const EditCard = memo(({ children, onEditPress, editAccessibilityLabel }: Props) => (
  <View style={styles.row}>
    <FlexWrapper>{children}</FlexWrapper>
    {onEditPress && (
      <PressableIcon
        icon="ico_editer_informations_dark"
        accessibilityLabel={editAccessibilityLabel}
        onPress={onEditPress}
      />
    )}
  </View>
));

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: 8 } });
