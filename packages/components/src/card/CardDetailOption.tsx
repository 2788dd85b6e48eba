/*
 * Lays out one service of a card as a tile: a picture at the start, then a title with an info
 * button, a status line and a link. The status line and the link each appear only if their label
 * isn't empty. A second tile with a note can follow below. The component holds no state, and
 * presses go straight to the caller's handlers.
 */
import { Image, StyleSheet, View } from 'react-native';
import { Link } from '../buttons/Link';
import { LinkWithIcon } from '../buttons/LinkWithIcon';
import { PressableIcon } from '../buttons/PressableIcon';
import { Icon, type IconSource } from '../icons';
import { lightTheme, palette } from '../theme';
import { TILE_BORDER_RADIUS, Tile } from '../tiles/Tile';
import { Paragraph } from '../typography/Paragraph';
import { FlexTitle } from '../typography/Title';

/**
 * The values are also keys of `card.cardStatus` in the theme, which styles the dot. A new status
 * needs an entry there.
 */
export const cardOptionStatus = ['active', 'inactive', 'pending'] as const;
/**
 * The types below are derived from these arrays, so a value added here widens the props as well.
 * OptionLink tests for 'withIcon' alone, and any other value gets the plain link.
 */
export const linkKind = ['withIcon', 'underscore'] as const;

type CardOptionStatus = (typeof cardOptionStatus)[number];
type LinkKind = (typeof linkKind)[number];

export type CardDetailOptionProps = {
  /**
   * A string is taken as an icon name and drawn at 32 on a ground 64 wide. Anything else goes to
   * Image as its source.
   */
  imageSource: IconSource;
  title: string;
  /** Sets the colour of the dot before `statusLabel`. */
  status: CardOptionStatus;
  /** Empty if the status is unknown. The dot is hidden then, too. */
  statusLabel: string;
  /**
   * Undefined and an empty string both hide the link. The `!!` in the check matters: `&&` alone
   * would leave the empty string itself as a child of a View, and React Native wants strings
   * inside a Text.
   */
  linkLabel?: string;
  /**
   * Destructured as `kind`, so that it doesn't shadow the exported `linkKind` array.
   */
  linkKind?: LinkKind;
  linkOnPress?: () => void;
  infoOnPress?: () => void;
  /**
   * Decides alone whether the note is drawn. Without moreInfoLabel the note shows its icon beside
   * an empty text.
   */
  hasMoreInfo?: boolean;
  moreInfoLabel?: string;
  /** Changes only the text for screen readers. The caller greys out its disabled options itself. */
  isDisabled?: boolean;
  /**
   * Leaving it out also gives the tile the thin frame, since `!undefined` is true.
   */
  isShadowVisible?: boolean;
};

/** Service of a card, with its status and an optional link. */
export const CardDetailOption = ({
  imageSource,
  title,
  status,
  statusLabel,
  linkLabel,
  linkKind: kind,
  linkOnPress,
  infoOnPress,
  hasMoreInfo = false,
  moreInfoLabel = '',
  isDisabled = false,
  isShadowVisible,
}: CardDetailOptionProps) => (
  <View>
    <Tile
      isShadowVisible={isShadowVisible}
      withPadding={false}
      innerStyle={!isShadowVisible && styles.framed}
    >
      <OptionPicture source={imageSource} />
      <View style={styles.content}>
        <View style={[styles.line, styles.title]}>
          <FlexTitle kind="semi">{title}</FlexTitle>
          <PressableIcon
            icon="ico_message_info"
            accessibilityLabel={isDisabled ? 'Le statut de la carte est désactivé' : "Afficher l'infobulle"}
            hitSlop={14}
            innerStyle={styles.info}
            innerIconStyle={styles.smallIcon}
            onPress={infoOnPress}
          />
        </View>
        {!!statusLabel && (
          <View style={styles.line}>
            <View testID="card-option-status" style={[styles.dot, card.cardStatus[status]]} />
            <Paragraph kind="regularSmall" style={styles.status}>
              {statusLabel}
            </Paragraph>
          </View>
        )}
        {!!linkLabel && (
          <View style={styles.link}>
            <OptionLink label={linkLabel} kind={kind} onPress={linkOnPress} />
          </View>
        )}
      </View>
    </Tile>
    {hasMoreInfo && (
      <View style={styles.note}>
        <Tile isFirstItem={false} innerStyle={styles.noteTile}>
          <Icon name="picto_info" size={16} />
          <Paragraph kind="captionSmall" style={styles.noteText}>
            {moreInfoLabel}
          </Paragraph>
        </Tile>
      </View>
    )}
  </View>
);

/**
 * Picture at the start of an option. An image keeps its own size. An icon gets a background as large as an
 * image.
 */
const OptionPicture = ({ source }: { source: IconSource }) => (
  <View style={styles.picture}>
    {typeof source === 'string' ? (
      <View style={styles.iconGround}>
        <Icon name={source} size={32} />
      </View>
    ) : (
      <Image source={source} fadeDuration={0} aria-hidden />
    )}
  </View>
);

type OptionLinkProps = { label: string; kind?: LinkKind; onPress?: () => void };

/**
 * Without a kind the plain link is drawn. Both forms use the alert colour and the same text size.
 */
const OptionLink = ({ label, kind, onPress }: OptionLinkProps) =>
  kind === 'withIcon' ? (
    <LinkWithIcon
      kind="regularSmall"
      iconSource="ico_long_arrow_right_red"
      iconPosition="right"
      imageStyle={styles.arrow}
      paragraphStyle={common.paragraphColor.alert}
      onPress={onPress}
    >
      {label}
    </LinkWithIcon>
  ) : (
    <Link kind="regularSmall" kindColor="alert" onPress={onPress}>
      {label}
    </Link>
  );

/**
 * The tile's radius is a string, while the picture's corners need a number. parseFloat reads the
 * leading digits and drops a unit, so '8px' would give 8.
 */
const { card, common, lineSeparator } = lightTheme.components;
const corner = Number.parseFloat(TILE_BORDER_RADIUS);

/**
 * The picture stretches to the tile's height, and `flex: 1` lets the icon's ground fill it. Only
 * the corners at the start are rounded, to match the tile's edge. The info icon is 16 wide, and
 * its hitSlop of 14 on both sides brings the touch area to 44.
 */
const styles = StyleSheet.create({
  framed: { borderWidth: 1, borderColor: lineSeparator.light.borderBottomColor },
  picture: {
    alignSelf: 'stretch',
    borderTopLeftRadius: corner,
    borderBottomLeftRadius: corner,
    overflow: 'hidden',
  },
  iconGround: {
    flex: 1,
    width: 64,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.grey100,
  },
  content: { flex: 1, gap: 8, paddingHorizontal: 16, paddingVertical: 12 },
  line: { flexDirection: 'row', alignItems: 'center' },
  // Above the next line, which would otherwise take touches that just miss the icon.
  title: { zIndex: 1 },
  info: { marginLeft: 8 },
  smallIcon: { width: 16, height: 16 },
  dot: { width: 12, height: 12, borderRadius: 6, marginRight: 8 },
  status: { flexShrink: 1, lineHeight: 18 },
  // Room below the link, so that its touch area is 44 points high.
  link: { alignItems: 'flex-end', paddingBottom: 3 },
  arrow: { width: 10, height: 10 },
  note: { marginHorizontal: 8 },
  noteTile: { alignItems: 'center', paddingVertical: 8 },
  noteText: { flex: 1, marginLeft: 8 },
});
