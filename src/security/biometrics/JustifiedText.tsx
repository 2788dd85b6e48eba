import { Paragraph, getMaxFontSizeMultiplier } from '@zq/components';
import { StyleSheet } from 'react-native';

/** Enlarged, a text has too few words on a line to spread them. */
export const JustifiedText = ({ children }: { children: string }) => (
  <Paragraph style={getMaxFontSizeMultiplier() > 1 ? undefined : styles.justified}>{children}</Paragraph>
);

const styles = StyleSheet.create({ justified: { textAlign: 'justify' } });
