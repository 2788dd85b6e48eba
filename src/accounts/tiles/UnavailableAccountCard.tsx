/*
 * Tells the customer that an account is being opened and can't be consulted yet. It takes only a
 * label and has no press handler, so the tile leads nowhere.
 */
import { Icon, Paragraph, RowWrapper, Tile, useLineLimit, useIsTextEnlarged } from '@zq/components';
import { StyleSheet, View } from 'react-native';

/** Tile of an account that is still being opened. */
export const UnavailableAccountCard = ({ label }: { label: string }) => {
  const isEnlarged = useIsTextEnlarged();
  // `useLineLimit` is called within the JSX but is still a hook, so its paragraph must not become
  // conditional. Enlarged texts switch the row to a column.
  return (
    <Tile isShadowVisible={false}>
      <Icon name="picto_info" size={16} style={styles.icon} />
      <RowWrapper style={[styles.texts, isEnlarged && styles.stacked]}>
        <View style={styles.account}>
          <Paragraph kind="regularSmallBold" numberOfLines={useLineLimit()}>
            {label}
          </Paragraph>
          <Paragraph kind="captionMedium">{'Consultation bientôt\ndisponible'}</Paragraph>
        </View>
        <Paragraph kind="caption" numberOfLines={2}>
          {"En cours\nd'ouverture"}
        </Paragraph>
      </RowWrapper>
    </Tile>
  );
};

/**
 * `flexShrink` lets a long label give way, so that the status keeps its place beside it.
 */
const styles = StyleSheet.create({
  icon: { marginRight: 12, alignSelf: 'center' },
  texts: { flex: 1, justifyContent: 'space-between', columnGap: 12 },
  stacked: { flexDirection: 'column' },
  account: { flexShrink: 1 },
});
