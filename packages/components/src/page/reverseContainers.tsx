import type { Ref } from 'react';
import {
  FlatList,
  Platform,
  ScrollView,
  SectionList,
  StyleSheet,
  type FlatListProps,
  type ScrollViewProps,
  type SectionListProps,
} from 'react-native';
import { useTheme } from '../theme';
import type { PageKind } from './Page';

/** The reference reaches the container itself, for a screen that scrolls it. */
type Reverse<Container> = { kind?: PageKind; ref?: Ref<Container> };

// Android would stretch the whole page under the finger.
const overScroll = (mode: ScrollViewProps['overScrollMode']) => (Platform.OS === 'android' ? 'never' : mode);

const usePageLook = (kind: PageKind = 'default') => useTheme().components.common.page[kind];

/** Scrolling containers on the background of a page. */
export const StyledReverseScrollView = ({
  kind,
  bounces = false,
  overScrollMode,
  style,
  ...props
}: ScrollViewProps & Reverse<ScrollView>) => (
  <ScrollView
    {...props}
    bounces={bounces}
    overScrollMode={overScroll(overScrollMode)}
    style={[usePageLook(kind), styles.growing, style]}
  />
);

export const StyledReverseFlatList = <Item,>({
  kind,
  style,
  ...props
}: FlatListProps<Item> & Reverse<FlatList<Item>>) => (
  <FlatList {...props} style={[usePageLook(kind), styles.growing, style]} />
);

export const StyledReverseSectionList = <Item, Section>({
  kind,
  overScrollMode,
  style,
  contentContainerStyle,
  ...props
}: SectionListProps<Item, Section> & Reverse<SectionList<Item, Section>>) => (
  <SectionList
    {...props}
    overScrollMode={overScroll(overScrollMode)}
    style={[usePageLook(kind), style]}
    contentContainerStyle={[styles.growing, contentContainerStyle]}
  />
);

const styles = StyleSheet.create({ growing: { flexGrow: 1 } });
