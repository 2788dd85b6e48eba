import { FlexWrapper, PressableIcon } from '@zq/components';
import { memo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

type Props = {
  children: ReactNode;
  onEditPress?: () => void;
  editAccessibilityLabel: string;
  /** Disables the pencil while the transfer is being signed and sent. */
  isLocked?: boolean;
};

/** Row with a pencil if the customer can change its content. */
export const EditCard = memo(({ children, onEditPress, editAccessibilityLabel, isLocked = false }: Props) => (
  <View style={styles.row}>
    <FlexWrapper>{children}</FlexWrapper>
    {onEditPress && (
      <PressableIcon
        icon="ico_editer_informations_dark"
        accessibilityLabel={editAccessibilityLabel}
        disabled={isLocked}
        innerStyle={isLocked && styles.locked}
        onPress={onEditPress}
      />
    )}
  </View>
));

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  locked: { opacity: 0.3 },
});
