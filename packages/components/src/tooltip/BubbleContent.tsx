import type { ReactNode, Ref } from 'react';
import { Platform, ScrollView, StyleSheet, View, type ColorValue } from 'react-native';
import { Touchable } from '../buttons/Touchable';
import { Icon } from '../icons';
import { Paragraph, type ParagraphProps } from '../typography/Paragraph';
import { Title, type TitleKind } from '../typography/Title';
import { Wrapper } from '../typography/Wrapper';

export type BubbleProps = {
  title?: string;
  titleKind?: TitleKind;
  label?: string;
  labelKind?: ParagraphProps['kind'];
  closeIconColor?: ColorValue;
  /** Without it there is no close button. */
  onClose?: () => void;
  /** Stays visible if the texts are so long that they scroll. */
  children?: ReactNode;
};

type Props = BubbleProps & {
  /** Texts with which a screen reader should start. */
  texts: Ref<View>;
};

/**
 * Content of a bubble. The close button is above the texts but comes last in the order, so that a screen
 * reader starts with the texts.
 */
export const BubbleContent = ({
  texts,
  title,
  titleKind = 'semi',
  label,
  labelKind = 'caption',
  closeIconColor,
  onClose,
  children,
}: Props) => (
  <>
    <ScrollView
      style={styles.scroll}
      contentContainerStyle={[styles.content, onClose && styles.belowClose, !children && styles.last]}
    >
      <View ref={texts} accessible tabIndex={-1} aria-live={TOLD_WHEN_CHANGED}>
        {title ? (
          <Wrapper kind={label ? 'small' : 'regular'}>
            <Title kind={titleKind} testID="contextual-help-title">
              {title}
            </Title>
          </Wrapper>
        ) : null}
        {label ? (
          <Wrapper kind="regular">
            <Paragraph kind={labelKind} testID="contextual-help-label">
              {label}
            </Paragraph>
          </Wrapper>
        ) : null}
      </View>
    </ScrollView>
    {children ? <View style={[styles.footer, styles.last]}>{children}</View> : null}
    {onClose && (
      <Touchable
        hitSlop={10}
        accessibilityLabel="Fermer"
        testID="contextual-help-close"
        style={styles.close}
        onPress={onClose}
      >
        <Icon name="ico_close" size={12} color={closeIconColor} />
      </Touchable>
    )}
  </>
);

/**
 * In a browser, the focus stays on the pressed button, so new texts need to be announced. Phones move the
 * screen reader to them.
 */
const TOLD_WHEN_CHANGED = Platform.OS === 'web' ? 'polite' : undefined;

const styles = StyleSheet.create({
  scroll: { flexGrow: 0 },
  content: { paddingTop: 16, paddingHorizontal: 16 },
  belowClose: { paddingTop: 40 },
  footer: { paddingHorizontal: 16 },
  last: { paddingBottom: 8 },
  close: {
    position: 'absolute',
    top: 12,
    right: 12,
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
