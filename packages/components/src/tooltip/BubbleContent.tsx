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
  /** Stays in sight where the texts have to scroll. */
  children?: ReactNode;
};

type Props = BubbleProps & {
  /** Where a screen reader begins. */
  texts: Ref<View>;
};

/** The close button stands above the texts but comes last, so that a screen reader begins with what there is to know. */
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

/** Phones move their reader to the new text; in a browser the focus stays on the button that was pressed. */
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
