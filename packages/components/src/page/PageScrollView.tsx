import type { Ref } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';
import { useListColumn } from './column';

/** Scrolls from wherever a finger touches the page, also beside the column in which it writes. */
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
