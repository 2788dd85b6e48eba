/*
 * Lays out the content it is given beside a copy icon. It copies nothing itself: a press only
 * calls `onPress`, so the caller decides which text is copied.
 */
import { PressableIcon, RowWrapper, useComponentsTheme } from '@zq/components';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

type Props = { children: ReactNode; onPress: () => void };

/** Text with a button that copies it. */
export const CardWithCopy = ({ children, onPress }: Props) => (
  <RowWrapper kind="large" style={styles.card}>
    <View style={styles.content}>{children}</View>
    <PressableIcon
      icon="ico_copy"
      accessibilityLabel="Copier les données"
      innerIconStyle={{ tintColor: useComponentsTheme().components.iconColor.regular }}
      onPress={onPress}
    />
  </RowWrapper>
);

/**
 * `content` takes the remaining width, which keeps the icon at the end of the row.
 */
const styles = StyleSheet.create({
  card: { alignItems: 'center', columnGap: 8 },
  content: { flex: 1 },
});
