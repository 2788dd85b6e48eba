import { Paragraph, Wrapper, type ParagraphProps } from '@zq/components';
import { StyleSheet } from 'react-native';

export const JustifiedParagraph = ({ style, ...props }: ParagraphProps) => (
  <Wrapper kind="regular">
    <Paragraph {...props} style={[styles.justified, style]} />
  </Wrapper>
);

const styles = StyleSheet.create({ justified: { textAlign: 'justify' } });
