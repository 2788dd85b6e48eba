/*
 * Turns styles written as template text into React Native style objects. `css` returns a function
 * that fills in the values once the props are known, and `parseCss` then splits the finished text
 * into declarations and caches the result.
 */
import type { ImageStyle, TextStyle, ViewStyle } from 'react-native';

type Style = ViewStyle & TextStyle & ImageStyle;

/** Style written as text, with values that can depend on the component's props. */
export type CssFragment<Props = object> = (props: Props) => string;

type CssValue<Props> =
  | string
  | number
  | false
  | null
  | undefined
  | ((props: Props) => CssValue<Props>)
  | CssFragment<Props>;

/**
 * Calls functions until a plain value is left, so fragments can be nested. A 0 is kept as text,
 * while false, null and undefined add nothing.
 */
const toText = <Props>(value: CssValue<Props>, props: Props): string => {
  if (typeof value === 'function') {
    return toText(value(props), props);
  }
  return value === false || value == null ? '' : String(value);
};

/**
 * There is one more string than there are values, so the last lookup gives undefined and adds
 * nothing.
 */
export const css =
  <Props = object>(strings: TemplateStringsArray, ...values: CssValue<Props>[]): CssFragment<Props> =>
  (props) =>
    strings.map((text, index) => text + toText(values[index], props)).join('');

const parsed = new Map<string, Style>();

/** Converts the text of a style to a style object. The same text always returns the same object. */
export const parseCss = (text: string): Style => {
  let style = parsed.get(text);
  if (!style) {
    // Comments go first, since a semicolon inside one would split it. Later declarations override
    // earlier ones.
    style = Object.assign(
      {},
      ...text
        .replace(/\/\*[^]*?\*\//g, '')
        .split(';')
        .map(parseDeclaration),
    ) as Style;
    parsed.set(text, style);
  }
  return style;
};

const parseDeclaration = (declaration: string): object => {
  const colon = declaration.indexOf(':');
  if (colon < 0) {
    return {};
  }
  const property = declaration
    .slice(0, colon)
    .trim()
    .replace(/-(\w)/g, (_, letter: string) => letter.toUpperCase());
  const value = declaration.slice(colon + 1).trim();

  if (property === 'border') {
    // The colour is joined again because one like `rgba(0, 0, 0, 0.4)` contains spaces.
    const [width = '', borderStyle, ...color] = value.split(/\s+/);
    return width === 'none'
      ? { borderWidth: 0 }
      : { borderWidth: toLength(width), borderStyle, borderColor: color.join(' ') };
  }
  const lengths = value.split(/\s+/);
  if ((property === 'margin' || property === 'padding') && lengths.length > 1) {
    // `4px 8px` gives 4 at the top and bottom, and 8 at the right and left.
    const [top = '', right = '', bottom = top, left = right] = lengths;
    return {
      [`${property}Top`]: toLength(top),
      [`${property}Right`]: toLength(right),
      [`${property}Bottom`]: toLength(bottom),
      [`${property}Left`]: toLength(left),
    };
  }
  return { [property]: toLength(value) };
};

/**
 * `22px` becomes 22, while `50%` stays text. Quotes around a whole value are removed.
 */
const toLength = (value: string): string | number =>
  /^-?(\d+\.?\d*|\.\d+)(px)?$/.test(value) ? Number.parseFloat(value) : value.replace(/^(['"])(.*)\1$/, '$2');
