import type { Ref } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';
import { useListColumn } from './column';

/**
 * Scroll view that reaches the edges of the window, so that a finger beside a tablet's column can scroll it,
 * too.
 */
export const PageScrollView = ({
  style,
  contentContainerStyle,
  ...props
}: ScrollViewProps & { ref?: Ref<ScrollView> }) => {
  const column = useListColumn();
  return (
    <ScrollView
      {...props}
      style={[style, column.outside]}
      contentContainerStyle={[contentContainerStyle, column.inside]}
    />
  );
};
