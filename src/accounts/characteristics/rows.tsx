import {
  ImportantParagraph,
  LineSeparator,
  Modal,
  Paragraph,
  PressableIcon,
  Wrapper,
  useIsTextEnlarged,
  type TitleProps,
} from '@zq/components';
import { memo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

type RowProps = { title: string; result: string };

/** Row with the name and the value of a characteristic. */
export const ItemCharacteristic = memo(({ title, result }: RowProps) => (
  <Row result={result}>
    <RowTitle style={styles.title}>{title}</RowTitle>
  </Row>
));

/** The same row with a button that opens an explanation. */
export const ItemCharacteristicWithInfo = memo(
  ({ title, result, onPress }: RowProps & { onPress: () => void }) => (
    <Row result={result}>
      <View style={styles.explained}>
        <RowTitle style={styles.explainedTitle}>{title}</RowTitle>
        <PressableIcon
          icon="picto_info"
          hitSlop={14}
          accessibilityLabel={`Plus d’informations : ${title}`}
          innerIconStyle={styles.info}
          onPress={onPress}
        />
      </View>
    </Row>
  ),
);

/** Rows under a common title. */
export const TileCharacteristic = memo(({ title, children }: { title: string; children?: ReactNode }) => (
  <View>
    <Wrapper marginVertical={8}>
      <Paragraph kind="regularSmall" accessibilityRole="header" aria-level={2} style={styles.section}>
        {title}
      </Paragraph>
    </Wrapper>
    {children}
    <LineSeparator kind="regular" />
  </View>
));

export const popinInfoCharacteristic = (text: string): void =>
  Modal.show({
    uniqueID: 'PRI_CboPopinInfoCharacteristic',
    modalKind: 'info',
    modalProps: { isVisible: true },
    modalChildren: <Paragraph centered>{text}</Paragraph>,
    contentProps: { primaryButton: { text: 'Fermer' }, isCloseIconHidden: true },
  });

/**
 * Title of a row. Enlarged text may take any number of lines, because many titles end with an important date.
 */
const RowTitle = (props: Pick<TitleProps, 'children' | 'style'>) => (
  <ImportantParagraph {...props} kind="semi" numberOfLines={useIsTextEnlarged() ? undefined : 2} />
);

const Row = ({ result, children }: { result: string; children: ReactNode }) => (
  <Wrapper kind="small" style={[styles.row, useIsTextEnlarged() && styles.wrapped]}>
    {children}
    <Paragraph kind="negative" style={styles.result}>
      {result}
    </Paragraph>
  </Wrapper>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'flex-start' },
  // If the text is enlarged, a value that doesn't fit beside its title stands below it.
  wrapped: { flexWrap: 'wrap' },
  title: { flexGrow: 1, flexShrink: 1, marginRight: 16 },
  explained: { flexGrow: 1, flexShrink: 1, flexDirection: 'row', alignItems: 'center', marginRight: 16 },
  explainedTitle: { flexShrink: 1 },
  info: { width: 16, height: 16, marginLeft: 4 },
  // A long value wraps, so that the title keeps enough room.
  result: { flexShrink: 0, maxWidth: '60%', marginLeft: 'auto', textAlign: 'right' },
  // In a browser, the usual line height of `regularSmall` only suits a single line.
  section: { lineHeight: 18 },
});
