/*
 * Covers a parent with a veil, across its full width or its left half, and centres any children on
 * it. Both exports only fix the width, and Calque draws the layer or returns null.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTheme } from '../theme';

export type DisabledCalqueProps = { isVisible: boolean; borderRadius?: number; children?: ReactNode };

/** Layer that greys out its parent and blocks presses on it. */
export const DisabledCalque = (props: DisabledCalqueProps) => <Calque {...props} width="100%" />;

export const HalfWidthDisabledCalque = (props: DisabledCalqueProps) => <Calque {...props} width="50%" />;

const Calque = ({
  isVisible,
  borderRadius = 0,
  width,
  children,
}: DisabledCalqueProps & { width: '100%' | '50%' }) => {
  const { disabledCalque } = useTheme().components.cardHeader;
  return isVisible ? (
    <View style={[styles.layer, { width }]}>
      <View style={[styles.veil, disabledCalque, { borderRadius }]}>{children}</View>
    </View>
  ) : null;
};

/**
 * React Native orders siblings by zIndex, but on Android elevation counts too, so the layer sets
 * both to stay above raised content.
 */
const styles = StyleSheet.create({
  layer: { position: 'absolute', top: 0, bottom: 0, left: 0, zIndex: 8, elevation: 8 },
  veil: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
