/*
 * Paragraph with justified text; its style comes after the spread props, so a caller's own style
 * is replaced.
 */
import { Paragraph, Wrapper, type ParagraphProps } from '@zq/components';
import { StyleSheet } from 'react-native';

export const JustifiedParagraph = (props: ParagraphProps) => (
  <Wrapper kind="regular">
    <Paragraph {...props} style={styles.justified} />
  </Wrapper>
);

const styles = StyleSheet.create({ justified: { textAlign: 'justify' } });
