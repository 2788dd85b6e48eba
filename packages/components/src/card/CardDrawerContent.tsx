/*
 * Fills a modal panel with a close button that stays in place and a scrolling area for the title
 * and choices. It closes nothing itself but calls onClose. `cardSheetPanel` goes with it: it hides
 * the modal's own close icon and removes the paddings, so that the sheet reaches the panel's
 * edges.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Touchable } from '../buttons/Touchable';
import type { ModalContentProps } from '../modal/settings';
import { lightTheme, useTheme } from '../theme';
import { Paragraph } from '../typography/Paragraph';

type Props = {
  title: string;
  closeIcon: ReactNode;
  /**
   * Used as a key into `styles`, so a new side needs a style of the same name.
   */
  closeSide: 'left' | 'right';
  onClose: () => void;
  children: ReactNode;
};

/**
 * Content of a panel: a close button, a title and the choices below it. The panel needs the settings of
 * `cardSheetPanel`.
 */
export const CardDrawerContent = ({ title, closeIcon, closeSide, onClose, children }: Props) => {
  const { pageBackground, paragraphColor } = useTheme().components.common;
  // Added to the scrolled content, so the last choice can move clear of the system's bottom bar:
  // an inset of 34 gives a padding of 58.
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.sheet, pageBackground]}>
      <Touchable
        accessibilityLabel="Fermer"
        hitSlop={14}
        onPress={onClose}
        style={[styles.close, styles[closeSide]]}
      >
        {closeIcon}
      </Touchable>
      <ScrollView contentContainerStyle={[styles.content, { paddingBottom: bottom + 24 }]}>
        <Paragraph
          kind="extraBoldMini"
          centered
          accessibilityRole="header"
          aria-level={1}
          style={[styles.title, { color: paragraphColor.negative.color }]}
        >
          {title}
        </Paragraph>
        {children}
      </ScrollView>
    </View>
  );
};

/** Settings of a panel that contains a `CardDrawerContent`. */
export const cardSheetPanel: ModalContentProps = {
  isCloseIconHidden: true,
  innerStyle: {
    ...lightTheme.components.common.pageBackground,
    height: '75%',
    paddingTop: 0,
    paddingBottom: 0,
    paddingHorizontal: 0,
  },
};

/**
 * `overflow: 'hidden'` clips the scrolled content to the rounded top corners.
 */
const styles = StyleSheet.create({
  sheet: { flex: 1, borderTopLeftRadius: 8, borderTopRightRadius: 8, overflow: 'hidden' },
  close: { margin: 16 },
  left: { alignSelf: 'flex-start' },
  right: { alignSelf: 'flex-end' },
  content: { paddingHorizontal: 16 },
  title: { fontSize: 20, lineHeight: 26, marginBottom: 16 },
});
