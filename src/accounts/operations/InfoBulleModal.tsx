import { Modal, Paragraph, PressableIcon, Wrapper } from '@zq/components';
import { StyleSheet } from 'react-native';

type Props = { listParagraph: readonly string[]; accessibilityLabel: string };

/** An icon that explains, in a modal, what it stands beside. */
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

const explain = (listParagraph: readonly string[]) =>
  Modal.show({
    uniqueID: listParagraph.join(),
    modalKind: 'info',
    modalProps: { isVisible: true },
    modalChildren: listParagraph.map((paragraph, index) => (
      <Wrapper key={index} kind="small">
        <Paragraph kind="regularSmall" style={styles.paragraph}>
          {paragraph}
        </Paragraph>
      </Wrapper>
    )),
  });

const styles = StyleSheet.create({
  icon: { width: 16, height: 16 },
  // This kind's own lines are set for a single one.
  paragraph: { textAlign: 'justify', lineHeight: 18 },
});
