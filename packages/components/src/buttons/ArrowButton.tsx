/*
 * Shows a text link followed by an arrow, or a spinner in its place while loading.
 */
import { StyleSheet } from 'react-native';
import { Icon } from '../icons';
import { ButtonLabel } from './ButtonLabel';
import { Spinner } from './Spinner';
import { Touchable, type TouchableProps } from './Touchable';

export type ArrowButtonProps = Pick<
  TouchableProps,
  'accessible' | 'accessibilityLabel' | 'accessibilityRole'
> & { label: string; onPress?: () => void; isLoading?: boolean };

/**
 * The spinner replaces the whole control, so nothing can be pressed while loading, and the space
 * it takes up may change.
 */
export const ArrowButton = ({ label, isLoading = false, ...props }: ArrowButtonProps) =>
  isLoading ? (
    <Spinner />
  ) : (
    <Touchable {...props} hitSlop={10} style={styles.button}>
      <ButtonLabel kind="patrimoine" style={styles.label}>
        {label}
      </ButtonLabel>
      <Icon testID="icon" name="ico_long_arrow_right_red" style={styles.icon} />
    </Touchable>
  );

/**
 * A long label shrinks and wraps within the parent's width, which keeps the arrow in view.
 */
const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center', alignSelf: 'center', maxWidth: '100%' },
  label: { flexShrink: 1 },
  icon: { marginHorizontal: 8 },
});
