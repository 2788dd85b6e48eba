import { StyleSheet } from 'react-native';
import { lightTheme } from '../theme';
import { Wrapper, type WrapperProps } from '../typography/Wrapper';
import { shadow } from './shadow';

/** Shadow around a group of tiles whose own shadows are off. */
export const ShadowWrapper = ({ style, ...props }: WrapperProps) => (
  <Wrapper {...props} style={[styles.box, shadow, style]} />
);

const styles = StyleSheet.create({
  box: {
    backgroundColor: lightTheme.components.common.tile.backgroundColor,
    borderRadius: 4,
    marginTop: 4,
  },
});
