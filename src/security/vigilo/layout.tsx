import { Paragraph, type ParagraphProps } from '@zq/components';
import { StyleSheet, View, type ViewProps } from 'react-native';

/** Container that fills the page and centres its content vertically. */
export const CenteredContainer = ({ style, ...props }: ViewProps) => (
  <View {...props} style={[styles.centered, style]} />
);

/** Container that fills the page and spreads its content from top to bottom. */
export const StyledPageWrapper = ({ style, ...props }: ViewProps) => (
  <View {...props} style={[styles.spread, style]} />
);

export const StyledUnderlineParagraph = (props: ParagraphProps) => <Paragraph {...props} underLine />;

const styles = StyleSheet.create({
  centered: { flexGrow: 1, justifyContent: 'center' },
  spread: { flexGrow: 1, justifyContent: 'space-between' },
});
