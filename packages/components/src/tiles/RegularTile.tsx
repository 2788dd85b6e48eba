/*
 * Arranges a title, an optional description and an optional button in a column between two
 * optional icons, all on a `Tile`. The tile and the inner button have separate press handlers.
 * Whether there is a description decides both the spacing under the title and the vertical place
 * of the icons.
 */
import { Animated, StyleSheet, View, type ImageStyle, type StyleProp, type ViewStyle } from 'react-native';
import { Button } from '../buttons/Button';
import { ButtonLabel } from '../buttons/ButtonLabel';
import { Icon, type IconSource } from '../icons';
import { Paragraph, type ParagraphProps } from '../typography/Paragraph';
import { Title } from '../typography/Title';
import { Wrapper } from '../typography/Wrapper';
import { Tile, type TileProps } from './Tile';

type TileIcon = {
  source?: IconSource;
  /** For an icon with an animated style. */
  animated?: boolean;
  /**
   * Applied last, so it can override the margin and the alignment that the tile chooses.
   */
  style?: StyleProp<ImageStyle>;
};

/**
 * These props pass straight through to `Tile`. Its other options, such as the shadow and the
 * padding, keep their defaults.
 */
export type RegularTileProps = Pick<
  TileProps,
  'onPress' | 'accessibilityLabel' | 'accessibilityHint' | 'accessibilityRole' | 'testID'
> & {
  title: string;
  description?: string;
  descriptionKind?: ParagraphProps['kind'];
  iconLeft?: TileIcon;
  iconRight?: TileIcon;
  /**
   * The button appears only if this is a non-empty text. `onPressButton` alone shows nothing.
   */
  buttonLabel?: string;
  onPressButton?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** Tile with a title, and optionally a description, icons and a button. */
export const RegularTile = ({
  title,
  description,
  descriptionKind = 'caption',
  iconLeft,
  iconRight,
  buttonLabel,
  onPressButton,
  style,
  ...tile
}: RegularTileProps) => {
  // With a description, the icons line up with the top of the text. Otherwise this is `false`,
  // which React Native ignores in a style list, and the icons stay centred.
  const iconPlace = !!description && styles.top;
  return (
    <Tile {...tile} innerStyle={style}>
      <SideIcon {...iconLeft} place={iconPlace} />
      <View style={styles.content}>
        <Wrapper kind={description ? 'small' : undefined}>
          <Title kind="semi" accessibilityRole={tile.onPress && 'text'}>
            {title}
          </Title>
        </Wrapper>
        {!!description && <Paragraph kind={descriptionKind}>{description}</Paragraph>}
        {!!buttonLabel && (
          <Wrapper centered marginVertical={10}>
            <Button size="small" accessibilityLabel={buttonLabel} onPress={onPressButton}>
              <ButtonLabel>{buttonLabel}</ButtonLabel>
            </Button>
          </Wrapper>
        )}
      </View>
      <SideIcon {...iconRight} place={iconPlace} />
    </Tile>
  );
};

/**
 * Both sides use this component. Spreading an undefined `iconLeft` or `iconRight` passes no props,
 * so `source` is missing and nothing is drawn.
 */
const SideIcon = ({
  source,
  animated = false,
  style,
  place,
}: TileIcon & { place: StyleProp<ImageStyle> }) => {
  if (!source) {
    return null;
  }
  // Animated values in a style work only on an `Animated` component, so the style moves from the
  // icon to a view around it.
  return animated ? (
    <Animated.View style={[styles.icon, place, style]}>
      <Icon name={source} size={32} />
    </Animated.View>
  ) : (
    <Icon name={source} size={32} style={[styles.icon, place, style]} />
  );
};

const styles = StyleSheet.create({
  icon: { alignSelf: 'center', marginRight: 8 },
  top: { alignSelf: 'flex-start' },
  content: { flex: 1, justifyContent: 'center' },
});
