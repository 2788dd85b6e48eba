/*
 * Shows a centred label above a chevron that points up or down, the two together forming one
 * pressable control.
 */
import { StyleSheet } from 'react-native';
import { Icon } from '../icons';
import { useTheme } from '../theme';
import { Paragraph } from '../typography/Paragraph';
import { Wrapper } from '../typography/Wrapper';
import { Touchable, type TouchableProps } from './Touchable';

/**
 * The list exists at run time and also defines the `kind` prop. A third value added here would
 * draw the down chevron, since the component tests only for `up`.
 */
export const chevronButtonKindType = ['up', 'down'] as const;

export type ChevronButtonProps = Pick<
  TouchableProps,
  'accessible' | 'accessibilityLabel' | 'accessibilityRole'
> & { label: string; kind: (typeof chevronButtonKindType)[number]; onPress?: () => void };

export const ChevronButton = ({ label, kind, ...props }: ChevronButtonProps) => (
  <Touchable {...props} style={styles.button}>
    <Wrapper kind="tiny">
      <Paragraph kind="regular" centered>
        {label}
      </Paragraph>
    </Wrapper>
    <Icon
      testID="icon"
      name={kind === 'up' ? 'ico_chevron_up' : 'ico_chevron_down'}
      color={useTheme().components.common.modale.tintColor}
    />
  </Touchable>
);

const styles = StyleSheet.create({ button: { alignItems: 'center', alignSelf: 'center' } });
