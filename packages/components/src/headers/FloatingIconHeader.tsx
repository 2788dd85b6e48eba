import { View } from 'react-native';
import { useTheme } from '../theme';
import { StackHeader, type StackHeaderProps } from './StackHeader';

export type FloatingIconHeaderProps = StackHeaderProps & {
  /** Height of the strip below the red header. The lower part of the pictogram floats over it. */
  bottomOffset?: number;
};

/** Stack header with a pictogram instead of a title. The pictogram overlaps the header's lower edge. */
export const FloatingIconHeader = ({ children, bottomOffset = 24, ...props }: FloatingIconHeaderProps) => (
  <>
    <StackHeader {...props} headerRightContainerStyle={[sameAsLeft, props.headerRightContainerStyle]}>
      {children}
    </StackHeader>
    <View style={[useTheme().components.common.pageBackground, { height: bottomOffset }]} />
  </>
);

/** At least as wide as the back arrow, so that the pictogram is in the middle of the screen. */
const sameAsLeft = { minWidth: 24 };
