import { FlexWrapper, PressableIcon } from '@zq/components';
import { memo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

type Props = {
  children: ReactNode;
  onEditPress?: () => void;
  editAccessibilityLabel: string;
  /** The pencil rests, for what the row says is being sent. */
  isLocked?: boolean;
};

/** A row that has a pencil when the customer can change what it says. */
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
