import { StyleSheet } from 'react-native';
import { SpokenParagraph } from '../accessibility/spokenTexts';
import { useTheme } from '../theme';
import type { ParagraphProps } from '../typography/Paragraph';

/** Error message below a field. Screen readers announce it as soon as it appears. */
export const StyledErrorMessage = ({ style, ...props }: ParagraphProps) => (
  <SpokenParagraph
    {...props}
    kind="caption"
    style={[useTheme().components.formInputErrorMessage, styles.message, style]}
  />
);

const styles = StyleSheet.create({
  message: { fontFamily: 'SourceSansPro-Regular', fontSize: 14, paddingLeft: 11, paddingTop: 8 },
});
