import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '../buttons/Touchable';
import { Icon } from '../icons';
import { useTheme } from '../theme';
import { LineSeparator } from '../typography/LineSeparator';
import { FlexTitle } from '../typography/Title';
import { Wrapper } from '../typography/Wrapper';
import { useOpenState } from './useOpenState';

export type AccordionProps = {
  title: string;
  children?: ReactNode;
  /** A change of this value opens or closes the section, even if the customer did the opposite before. */
  isOpen?: boolean;
  /** Draws a line above the title while the section is open. */
  hasSeparator?: boolean;
  onPressTitle?: () => void;
};

/** Section that opens and closes without an animation. */
export const Accordion = ({
  title,
  children,
  isOpen: isWantedOpen = false,
  hasSeparator = false,
  onPressTitle,
}: AccordionProps) => {
  const [isOpen, setIsOpen] = useOpenState(isWantedOpen);
  const { backgroundColor, tintColor } = useTheme().components.headerAccordion;

  const turn = () => {
    setIsOpen(!isOpen);
    onPressTitle?.();
  };

  return (
    <View testID="accordion-collapse">
      {isOpen && hasSeparator && <LineSeparator style={styles.separator} />}
      <Touchable accessibilityLabel={`Développer la section ${title}`} aria-expanded={isOpen} onPress={turn}>
        <Wrapper kind={isOpen ? undefined : 'large'} style={[styles.row, isOpen && { backgroundColor }]}>
          <FlexTitle kind="semi" style={[styles.title, isOpen ? styles.openTitle : styles.closedTitle]}>
            {title}
          </FlexTitle>
          <Icon
            testID="icon"
            name={isOpen ? 'ico_up' : 'ico_path'}
            color={tintColor}
            size={CHEVRON_GRID}
            style={styles.chevron}
          />
        </Wrapper>
      </Touchable>
      {isOpen && (
        <Wrapper kind="regular" marginHorizontal={24}>
          {children}
        </Wrapper>
      )}
    </View>
  );
};

/** Size of the icon. The chevron in it is 10 wide, with `CHEVRON_ROOM` on either side. */
const CHEVRON_GRID = 17;
const CHEVRON_ROOM = (CHEVRON_GRID - 10) / 2;

const styles = StyleSheet.create({
  separator: { marginHorizontal: 24 },
  row: { flexDirection: 'row', alignItems: 'center' },
  title: { marginHorizontal: 24 },
  openTitle: { marginVertical: 16 },
  closedTitle: { marginVertical: 32 },
  chevron: { marginRight: 32 - CHEVRON_ROOM },
});
