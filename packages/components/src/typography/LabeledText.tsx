/*
 * Puts a label, an optional text and an optional icon in one row. An empty text is left out like a
 * missing one, and the label keeps its colon.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { IconName } from '../icons/findIcon';
import { Icon } from '../icons/Icon';
import { Paragraph } from './Paragraph';

/** Text after its label, such as "Motif du virement : Loyer". */
export const LabeledText = memo(
  ({ label, text, icon }: { label: string; text?: string; icon?: IconName }) => (
    <View style={styles.row}>
      <Paragraph kind="regularSmallMontserrat" kindColor="greyLight">{`${label} : `}</Paragraph>
      {text ? (
        <Paragraph kind="semiLink" style={styles.text}>
          {text}
        </Paragraph>
      ) : null}
      {icon && <Icon name={icon} size={20} style={styles.icon} />}
    </View>
  ),
);

/**
 * The row can wrap, so a text that doesn't fit beside the label moves below it, and `flexShrink`
 * lets it break into lines there.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', marginVertical: 8 },
  text: { flexShrink: 1 },
  icon: { marginLeft: 4 },
});
