import type { ViewStyle } from 'react-native';

/** Table of tokens in which each row is a style. */
export type Styles<Style = ViewStyle> = Record<string, Style>;
