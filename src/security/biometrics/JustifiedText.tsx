import { Paragraph, getMaxFontSizeMultiplier } from '@zq/components';
import { StyleSheet } from 'react-native';

/** Justified text. Enlarged text isn't justified, because its lines have too few words. */
export const JustifiedText = ({ children }: { children: string }) => (
  <Paragraph style={getMaxFontSizeMultiplier() > 1 ? undefined : styles.justified}>{children}</Paragraph>
);

const styles = StyleSheet.create({ justified: { textAlign: 'justify' } });
