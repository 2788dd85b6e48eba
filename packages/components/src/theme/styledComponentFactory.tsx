/*
 * Creates components that work out their style from props and theme at each render. A builder
 * collects attrs and style layers in a definition, and `styled` turns that definition into a
 * component. The definition also hangs on the finished component, which lets a later wrapper
 * continue from it. While rendering, the attrs are applied first, then the layers are evaluated in
 * order.
 */
import { createElement, type ComponentProps, type ComponentType, type ReactElement } from 'react';
import {
  Image,
  ScrollView,
  Switch,
  Text,
  TextInput,
  TouchableOpacity,
  View,
  type ImageStyle,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { css, parseCss } from './css';
import type { Theme } from './lightTheme';
import { useTheme } from './ThemeProvider';

type AnyProps = Record<string, unknown>;
type Themed<Props> = Props & { theme: Theme };
type Look = StyleProp<ViewStyle & TextStyle & ImageStyle> | StyleProp<ViewStyle> | StyleProp<TextStyle>;
type Layer = Look | string | ((props: Themed<AnyProps>) => Look | string);
type Attrs = AnyProps | ((props: Themed<AnyProps>) => AnyProps);
/**
 * `target` is the component that is finally drawn. In `layers`, later entries override earlier
 * ones.
 */
type Definition = { target: ComponentType<AnyProps>; attrs: Attrs[]; layers: Layer[] };

type StyledComponent<Props> = ((props: Props) => ReactElement) & { definition: Definition };

interface StyledBuilder<Props> {
  <Own extends object = object>(
    style: Look | ((props: Themed<Props & Own>) => Look | string),
  ): StyledComponent<Props & Own>;
  /**
   * Takes the value types from `css` without its first parameter, so functions inside the text
   * know the props and the theme.
   */
  <Own extends object = object>(
    text: TemplateStringsArray,
    ...values: Parameters<typeof css<Themed<Props & Own>>> extends [unknown, ...infer Values] ? Values : never
  ): StyledComponent<Props & Own>;
  /** Adds props to the component, which override those of the caller. Style functions can read them, too. */
  attrs<Own extends object = object>(
    attrs: Partial<Props & Own> | ((props: Themed<Props & Own>) => Partial<Props & Own>),
  ): StyledBuilder<Partial<Props> & Own>;
}

/**
 * Creates a component whose style can use the theme. If several styles set a property, the last one in this
 * order counts: the style of the wrapped component, the new style, the `style` that the caller passes.
 */
export const styledComponentFactory = Object.assign(
  <Props,>(component: ComponentType<Props>) => builderOf<Props>(definitionOf(component)),
  {
    View: builderOf<ComponentProps<typeof View>>(definitionOf(View)),
    Text: builderOf<ComponentProps<typeof Text>>(definitionOf(Text)),
    Image: builderOf<ComponentProps<typeof Image>>(definitionOf(Image)),
    TouchableOpacity: builderOf<ComponentProps<typeof TouchableOpacity>>(definitionOf(TouchableOpacity)),
    ScrollView: builderOf<ComponentProps<typeof ScrollView>>(definitionOf(ScrollView)),
    TextInput: builderOf<ComponentProps<typeof TextInput>>(definitionOf(TextInput)),
    Switch: builderOf<ComponentProps<typeof Switch>>(definitionOf(Switch)),
  },
);

// Wrapping a styled component again copies its styles instead of nesting it, so that only one element is
// drawn.
function definitionOf(component: unknown): Definition {
  // This and `builderOf` must stay function declarations, because the factory above calls them
  // while the module loads.
  const target = component as ComponentType<AnyProps> & { definition?: Definition };
  return target.definition ?? { target, attrs: [], layers: [] };
}

function builderOf<Props>(definition: Definition): StyledBuilder<Props> {
  const build = (style: Layer | TemplateStringsArray, ...values: never[]) => {
    const layer = isTemplate(style) ? (css(style, ...values) as Layer) : style;
    // Copies the list instead of adding to it, since other components can share the same
    // definition.
    return styled({ ...definition, layers: [...definition.layers, layer] });
  };
  const attrs = (added: Attrs) => builderOf({ ...definition, attrs: [...definition.attrs, added] });
  return Object.assign(build, { attrs }) as unknown as StyledBuilder<Props>;
}

/**
 * A style can be an array as well, but just the strings of a template have `raw`.
 */
const isTemplate = (style: Layer | TemplateStringsArray): style is TemplateStringsArray =>
  Array.isArray(style) && 'raw' in style;

function styled(definition: Definition) {
  const { target, attrs, layers } = definition;

  const Styled = (ownProps: AnyProps) => {
    const theme = useTheme();
    let props: Themed<AnyProps> = { ...ownProps, theme };
    for (const added of attrs) {
      // Each entry sees the props left by those before it: a `level` of 2 raised by one reaches
      // the styles as 3. The theme comes last, so neither attrs nor the caller can replace it.
      props = { ...props, ...(typeof added === 'function' ? added(props) : added), theme };
    }
    const looks = layers.map((layer) => {
      // Layers written as text return a string here, and equal strings share one parsed object.
      const look = typeof layer === 'function' ? layer(props) : layer;
      return typeof look === 'string' ? parseCss(look) : look;
    });
    // The theme is for styles and attrs and isn't handed on. Other props are, even those that just
    // serve the style.
    const { theme: _, ...passed } = props;
    // React Native lets later styles in an array win, so `style` overrides the layers. One set by
    // attrs has already replaced the caller's.
    return createElement(target, { ...passed, style: props.style ? [looks, props.style] : looks });
  };
  return Object.assign(Styled, { definition });
}
