/*
 * Shows an outcome as a cross and a bold text in the theme's error colour, centred in a row.
 */
import { Icon, RowWrapper, SpokenParagraph, useComponentsTheme } from '@zq/components';
import { StyleSheet } from 'react-native';

/** Message that says how an operation has ended. */
export const WarningMessage = ({ children }: { children: string }) => {
  const { color } = useComponentsTheme().components.common.paragraphColor.error;
  return (
    <RowWrapper style={styles.row}>
      <Icon name="ico_close" size={16} color={color} style={styles.icon} />
      <SpokenParagraph kind="regularSmallBold" kindColor="error" style={styles.text}>
        {children}
      </SpokenParagraph>
    </RowWrapper>
  );
};

/**
 * The text may shrink, so a long message wraps beside the icon instead of running past the edge.
 */
const styles = StyleSheet.create({
  row: { alignItems: 'center', justifyContent: 'center' },
  icon: { marginEnd: 8 },
  text: { flexShrink: 1 },
});
