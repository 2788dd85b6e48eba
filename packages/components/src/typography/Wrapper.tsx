import type { Ref } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { getMargin, type Margins } from './spacing';

export type WrapperProps = ViewProps & Margins & { centered?: boolean; ref?: Ref<View> };

/** The layout box of every screen: its margins come from the spacing scale. */
export const Wrapper = ({
  kind,
  marginHorizontal,
  marginVertical,
  centered,
  style,
  ...props
}: WrapperProps) => (
  <View
    {...props}
    style={[getMargin({ kind, marginHorizontal, marginVertical }), centered && styles.centered, style]}
  />
);

const styles = StyleSheet.create({ centered: { alignSelf: 'center' } });
