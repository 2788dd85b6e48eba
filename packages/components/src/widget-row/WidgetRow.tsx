import { StyleSheet } from 'react-native';
import { unreachable } from '../accessibility/unreachable';
import { Touchable } from '../buttons/Touchable';
import { Icon } from '../icons';
import { useIsTextEnlarged } from '../typography/textScale';
import { Title } from '../typography/Title';
import { useOpacity, useScale } from './dragFeedback';
import { StyledContentContainer, StyledIcon, StyledTile } from './StyledTile';

export type WidgetRowProps = {
  label: string;
  /** True if the widget is on the home page. Otherwise the row offers to add it. */
  enabled: boolean;
  removable?: boolean;
  isDraggable?: boolean;
  /** True while the list around the row drags it. */
  isActive?: boolean;
  onPressIcon?: () => void;
};

/** Row for a widget that is on the home page or can be added to it. */
export const WidgetRow = ({
  label,
  enabled,
  removable = false,
  isDraggable = false,
  isActive = false,
  onPressIcon,
}: WidgetRowProps) => {
  const opacity = useOpacity(isActive, 1, 0.5);
  const transform = useScale(isActive, 1, 1.05);
  const isFixed = enabled && !removable;
  const action = enabled
    ? { icon: 'ico_delete_fill' as const, label: `Retirer le widget ,${label}, de la page d'accueil` }
    : { icon: 'ico_add_fill' as const, label: `Ajouter le widget ,${label}, à la page d'accueil` };

  return (
    <StyledTile style={{ opacity, transform }}>
      <StyledContentContainer>
        <Touchable
          {...(isFixed && unreachable)}
          accessibilityLabel={isFixed ? '' : action.label}
          disabled={isFixed}
          hitSlop={10}
          onPress={onPressIcon}
        >
          {!isFixed && <StyledIcon name={action.icon} />}
        </Touchable>
        {/* Hidden from screen readers, because the button's label already names the widget. */}
        <Title
          kind="semi"
          numberOfLines={useIsTextEnlarged() ? 2 : 1}
          maxFontSizeMultiplier={LARGEST}
          accessible={isFixed}
          accessibilityElementsHidden={!isFixed}
          importantForAccessibility={isFixed ? 'yes' : 'no-hide-descendants'}
          style={styles.name}
        >
          {label}
        </Title>
      </StyledContentContainer>
      {isDraggable && <Icon name="picto-handle" style={styles.handle} />}
    </StyledTile>
  );
};

/** Enlargement at which two lines are as high as the row. */
const LARGEST = 1.6;

const styles = StyleSheet.create({ name: { flexShrink: 1 }, handle: { marginLeft: 12 } });
