import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { foldingActions } from '../accessibility/foldingActions';
import { unreachable } from '../accessibility/unreachable';
import { Icon } from '../icons';
import { useTheme } from '../theme';
import { FlexTitle } from '../typography/Title';
import { RowWrapper } from '../typography/wrappers';
import { useOpenState } from './useOpenState';
import { UnfoldingView, useUnfolding } from './useUnfolding';

export type AnimatedAccordionProps = {
  title: string;
  children?: ReactNode;
  /** A change of this value opens or closes the section, even if the customer did the opposite before. */
  isOpen?: boolean;
  /** Runs after a press, with true if the section is now open. */
  onPress?: (isOpen: boolean) => void;
  noTitleBorder?: boolean;
};

/** Section that unfolds with a spring animation. */
export const AnimatedAccordion = ({
  title,
  children,
  isOpen: isWantedOpen = false,
  onPress,
  noTitleBorder = false,
}: AnimatedAccordionProps) => {
  const [isOpen, setIsOpen] = useOpenState(isWantedOpen);
  const { chevron, body, content, measure } = useUnfolding(isOpen);
  const { iconColor, lineSeparator } = useTheme().components;

  const turn = () => {
    setIsOpen(!isOpen);
    onPress?.(!isOpen);
  };

  return (
    <View>
      <Pressable
        testID="accordion"
        accessibilityRole="button"
        accessibilityLabel={`${isOpen ? 'Réduire' : 'Déplier'} la section ${title}`}
        aria-expanded={isOpen}
        onPress={turn}
        {...foldingActions({ 'aria-expanded': isOpen, onPress: turn })}
      >
        <RowWrapper
          marginHorizontal
          style={[
            styles.row,
            !noTitleBorder && { borderTopWidth: 1, borderTopColor: lineSeparator.light.borderBottomColor },
          ]}
        >
          <FlexTitle kind="semi">{title}</FlexTitle>
          <UnfoldingView style={chevron}>
            <Icon name="ico_chevron_down" color={iconColor.medium} />
          </UnfoldingView>
        </RowWrapper>
      </Pressable>
      {/* Because of the `testID`, TalkBack would read all texts inside at once, and the buttons on their own. */}
      <UnfoldingView
        testID="accordion-body"
        importantForAccessibility="no"
        {...(!isOpen && unreachable)}
        style={[styles.body, body]}
      >
        {/* Pinned to the bottom of the box, so that the content slides down into view as the box grows. */}
        <View
          style={[styles.content, content]}
          onLayout={({ nativeEvent }) => measure(nativeEvent.layout.height)}
        >
          {children}
        </View>
      </UnfoldingView>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { alignItems: 'center', justifyContent: 'space-between', paddingVertical: 16 },
  body: { overflow: 'hidden' },
  content: { position: 'absolute', left: 0, right: 0, bottom: 0, padding: 1, paddingLeft: 2 },
});
