/*
 * Shows a loading indicator in a theme colour. Callers can replace the role and label, but not the
 * colour, because it is set after their props.
 */
import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native';
import { useTheme, type Theme } from '../theme';

export type SpinnerProps = Omit<ActivityIndicatorProps, 'color'> & {
  kind?: keyof Theme['components']['spinner'];
};

export const Spinner = ({ kind = 'primary', ...props }: SpinnerProps) => (
  <ActivityIndicator
    accessibilityRole="progressbar"
    accessibilityLabel="Chargement en cours"
    {...props}
    color={useTheme().components.spinner[kind].color}
  />
);
