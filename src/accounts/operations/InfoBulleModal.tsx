/*
 * Shows an info icon that opens a modal with one justified paragraph for each string.
 */
import { JustifiedText, Modal, PressableIcon, Wrapper } from '@zq/components';
import { StyleSheet } from 'react-native';

type Props = { listParagraph: readonly string[]; accessibilityLabel: string };

/** Icon that opens an explanation. */
export const InfoBulleModal = ({ listParagraph, accessibilityLabel }: Props) => (
  <Wrapper marginHorizontal={8}>
    <PressableIcon
      icon="picto_info"
      innerIconStyle={styles.icon}
      hitSlop={14}
      accessibilityLabel={accessibilityLabel}
      onPress={() => explain(listParagraph)}
    />
  </Wrapper>
);

/**
 * The joined text serves as the id of the modal, so calls with the same paragraphs share one id,
 * and different texts get different ones. The paragraphs themselves are keyed by index, which also
 * works if two of them are the same.
 */
const explain = (listParagraph: readonly string[]) =>
  Modal.show({
    uniqueID: listParagraph.join(),
    modalKind: 'info',
    modalProps: { isVisible: true },
    modalChildren: listParagraph.map((paragraph, index) => (
      <Wrapper key={index} kind="small">
        <JustifiedText kind="regularSmall" style={styles.paragraph}>
          {paragraph}
        </JustifiedText>
      </Wrapper>
    )),
  });

const styles = StyleSheet.create({
  icon: { width: 16, height: 16 },
  // In a browser, the usual line height of `regularSmall` only suits a single line.
  paragraph: { lineHeight: 18 },
});
