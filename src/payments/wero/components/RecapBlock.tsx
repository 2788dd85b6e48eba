/*
 * Groups one part of a recap under a title that screen readers announce as a header, with the
 * caller's content below it.
 */
import { Paragraph } from '@zq/components';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** Part of a recap, under its own heading. */
export const RecapBlock = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.block}>
    <Paragraph kind="semiTitle" accessibilityRole="header" style={styles.title}>
      {title}
    </Paragraph>
    {children}
  </View>
);

/**
 * The title's margin adds to the gap, so 16 points separate it from the first child, while
 * children stand 8 apart.
 */
const styles = StyleSheet.create({ block: { gap: 8 }, title: { marginBottom: 8 } });
