import { Icon, Paragraph, RowWrapper, useComponentsTheme } from '@zq/components';
import { StyleSheet } from 'react-native';

/** Note under the tile to which it belongs. */
export const InfoMessageBox = ({ children }: { children: string }) => {
  const { infoBox, common } = useComponentsTheme().components;
  return (
    <RowWrapper style={[styles.box, infoBox]}>
      <Icon name="ico_message_info" size={16} color={common.paragraph.regular.color} style={styles.icon} />
      <Paragraph kind="regularSmall" style={styles.text}>
        {children}
      </Paragraph>
    </RowWrapper>
  );
};

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    marginHorizontal: 8,
    padding: 8,
    borderBottomLeftRadius: 4,
    borderBottomRightRadius: 4,
  },
  icon: { marginEnd: 8 },
  text: { flexShrink: 1 },
});
