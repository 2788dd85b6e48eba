import { StyleSheet, View } from 'react-native';
import { useTheme } from '../theme';

export type StepIconProps = { isCompletedStep?: boolean; isActiveStep?: boolean };

export const StepIcon = ({ isCompletedStep = false, isActiveStep = false }: StepIconProps) => {
  const { fullBar, emptyBar } = useTheme().components.steppers;
  const { color } = isCompletedStep || isActiveStep ? fullBar : emptyBar;
  return <View style={[styles.bar, { backgroundColor: color }]} />;
};

// The bars can shrink, because a narrow screen may have to show many steps.
const styles = StyleSheet.create({
  bar: { width: 66, height: 6, borderRadius: 6, marginHorizontal: 3, flexShrink: 1 },
});
