/*
 * Stacks three blocks: the card's picture, a row of pills and the self-care shortcuts. The header
 * passes picture props on as a rest object and hands the pill and drawer props to OptionPills by
 * name. It keeps no state of its own: presses leave through callbacks, and the option pill opens a
 * CardDetailDrawer through the modal context. A shortcut and an option in that drawer both report
 * their uniqueID to the same onPressLink.
 */
import { Image, StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { LinkWithIcon } from '../buttons/LinkWithIcon';
import { Touchable } from '../buttons/Touchable';
import { Icon, type IconSource } from '../icons';
import { useModalContext } from '../modal/modalContext';
import { lightTheme } from '../theme';
import { shadow } from '../tiles/shadow';
import { Paragraph, type ParagraphProps } from '../typography/Paragraph';
import { useEnlargement, useFittedText, useIsTextEnlarged } from '../typography/textScale';
import { Title } from '../typography/Title';
import { CardDetailDrawer, type CardDetailDrawerProps } from './CardDetailDrawer';
import { cardSheetPanel } from './CardDrawerContent';
import { CARD_RADIUS, CARD_WIDTH, cardFrame } from './cardFrame';
import { DisabledCalque } from './DisabledCalque';

export type SelfCareShortcut = {
  /**
   * React key of the shortcut and the value given to onPressLink, so it must be unique in the
   * list. Options report to the same handler, so their ids should differ from it too.
   */
  uniqueID: string;
  isDisabled: boolean;
  icon: IconSource;
  label: string;
  accessibilityLabel: string;
};

/**
 * CardDetailHeader collects these in `...picture`, so a new field here reaches CardPicture
 * unaided. A new pill field must be destructured in the header and handed on, or it lands among
 * the picture's props.
 */
type PictureProps = {
  image: ImageSourcePropType;
  /** The bank can leave out the number and the holder. */
  maskedCardNumber?: string;
  clientName?: string;
  /** Colour of the texts on the picture, light or dark to suit it. */
  infoTextKindColor?: ParagraphProps['kindColor'];
  isCardImageDisabled: boolean;
  /**
   * Drawn only while isCardImageDisabled is true, because DisabledCalque leaves out its children
   * along with the layer.
   */
  disabledIcon?: IconSource;
  disabledIconLabel?: string;
};

type PillsProps = Omit<CardDetailDrawerProps, 'closeModal'> & {
  isPaletteDisplayed: boolean;
  isSuscribeOption: boolean;
  onPressChangeCard: () => void;
  onEventTrack?: (click: 'SouscrireUneOption') => void;
};

/**
 * isBoutonsDisabled removes the pills altogether instead of greying them out. The picture and the
 * shortcuts have flags of their own.
 */
export type CardDetailHeaderProps = PictureProps &
  PillsProps & { isBoutonsDisabled: boolean; selfCareCard: readonly SelfCareShortcut[] };

/** Top of a card's page: the picture, buttons to change the card or add an option, and the shortcuts. */
export const CardDetailHeader = ({
  isPaletteDisplayed,
  isSuscribeOption,
  isBoutonsDisabled,
  onPressChangeCard,
  selfCareCard,
  optionsCard,
  onPressLink,
  onPressLinkAllOption,
  onEventTrack,
  ...picture
}: CardDetailHeaderProps) => (
  <View style={styles.header}>
    <CardPicture {...picture} />
    {!isBoutonsDisabled && (
      <OptionPills
        isPaletteDisplayed={isPaletteDisplayed}
        isSuscribeOption={isSuscribeOption}
        onPressChangeCard={onPressChangeCard}
        optionsCard={optionsCard}
        onPressLink={onPressLink}
        onPressLinkAllOption={onPressLinkAllOption}
        onEventTrack={onEventTrack}
      />
    )}
    <View style={styles.shortcuts}>
      {selfCareCard.map((shortcut) => (
        <Shortcut key={shortcut.uniqueID} {...shortcut} onPress={() => onPressLink(shortcut.uniqueID)} />
      ))}
    </View>
  </View>
);

/**
 * The index works as a key for the captions because the list has the same two places even when a
 * text is undefined. Captions may take 70% of the card's width, or all but the margins when text
 * is enlarged: a card 300 wide would give 210 or 276.
 */
const CardPicture = ({
  image,
  maskedCardNumber,
  clientName,
  infoTextKindColor,
  isCardImageDisabled,
  disabledIcon,
  disabledIconLabel,
}: PictureProps) => (
  <View style={cardFrame}>
    <View style={styles.picture}>
      <Image source={image} resizeMode="cover" fadeDuration={0} aria-hidden style={styles.face} />
      <View style={[styles.captions, useIsTextEnlarged() && styles.wideCaptions]}>
        {[maskedCardNumber, clientName].map((caption, index) => (
          <Caption key={index} text={caption} kindColor={infoTextKindColor} />
        ))}
      </View>
      <DisabledCalque isVisible={isCardImageDisabled} borderRadius={CARD_RADIUS}>
        {disabledIcon && (
          <View
            accessible
            accessibilityRole="image"
            accessibilityLabel={disabledIconLabel}
            style={[styles.disabledIcon, cardHeader.disabledIconContainer]}
          >
            <Icon name={disabledIcon} size={24} />
          </View>
        )}
      </DisabledCalque>
    </View>
  </View>
);

/**
 * A component of its own, so that useFittedText runs once per caption in a fixed hook order, also
 * for a missing text.
 */
const Caption = ({ text, kindColor }: { text?: string; kindColor: ParagraphProps['kindColor'] }) => (
  <Paragraph
    kind="captionSmall"
    kindColor={kindColor}
    numberOfLines={1}
    style={useFittedText(text, common.paragraph.captionSmall, CAPTION_WIDTH)}
  >
    {text}
  </Paragraph>
);

const OptionPills = ({
  isPaletteDisplayed,
  isSuscribeOption,
  onPressChangeCard,
  onEventTrack,
  ...drawer
}: PillsProps) => {
  const { setModalSettings, closeModal } = useModalContext();
  // The drawer element is built at the press and holds the props of that render. Tracking comes
  // first and is skipped without a handler.
  const openOptions = () => {
    onEventTrack?.('SouscrireUneOption');
    // cardSheetPanel hides the modal's own close icon, so the drawer needs closeModal to offer a
    // way out. The arrow function passes no arguments and discards the result.
    setModalSettings({
      uniqueID: 'PRI_CardDetailDrawer',
      modalKind: 'panel',
      modalProps: { isVisible: true },
      contentProps: cardSheetPanel,
      modalChildren: <CardDetailDrawer {...drawer} closeModal={() => void closeModal()} />,
    });
  };
  // With both flags false an empty row remains and keeps its top margin of 16.
  return (
    <View style={styles.pills}>
      {isPaletteDisplayed && (
        <Pill icon="fleche_augmentation" label="Changer ma carte" onPress={onPressChangeCard} />
      )}
      {isSuscribeOption && (
        <Pill
          icon="plus"
          label="Souscrire une option"
          accessibilityLabel="Souscrire une option pour ma carte"
          onPress={openOptions}
        />
      )}
    </View>
  );
};

type PillProps = { icon: IconSource; label: string; accessibilityLabel?: string; onPress: () => void };

const Pill = ({ icon, label, accessibilityLabel = label, onPress }: PillProps) => (
  <LinkWithIcon
    kind="tiny"
    iconSource={icon}
    imageStyle={styles.pillIcon}
    paragraphStyle={styles.pillText}
    innerStyle={[styles.raised, styles.pill]}
    accessibilityLabel={accessibilityLabel}
    onPress={onPress}
  >
    {label}
  </LinkWithIcon>
);

/**
 * A disabled shortcut stays in the row as a disabled button, without its handler and under the
 * grey layer. The width limit follows the text scale: 144 at a factor of 1, 216 at 1.5.
 */
const Shortcut = ({
  isDisabled,
  icon,
  label,
  accessibilityLabel,
  onPress,
}: SelfCareShortcut & { onPress: () => void }) => (
  <Touchable
    accessibilityLabel={accessibilityLabel}
    disabled={isDisabled}
    onPress={isDisabled ? undefined : onPress}
    style={[styles.shortcut, { maxWidth: 144 * useEnlargement() }]}
  >
    <View style={[styles.raised, styles.shortcutIcon]}>
      <Icon name={icon} size={24} />
    </View>
    <Title kind="semi" centered accessibilityRole="text" numberOfLines={1} style={styles.shortcutLabel}>
      {label}
    </Title>
    <DisabledCalque isVisible={isDisabled} borderRadius={8} />
  </Touchable>
);

/**
 * The components above read these constants when they render, after the module has loaded.
 * `styles` reads them at once, so it must stay below them.
 */
const { card, cardHeader, common } = lightTheme.components;

/** Margin around the captions on the picture. */
const CAPTION_MARGIN = 12;
const CAPTION_WIDTH = CARD_WIDTH - 2 * CAPTION_MARGIN;

/**
 * Padding and radius belong together: 16 + 2 × 8 makes a pill at least 32 high, with radius 16,
 * and 24 + 2 × 12 makes a shortcut's icon 48 wide, so radius 24 turns it into a circle.
 */
const styles = StyleSheet.create({
  header: { alignItems: 'center' },
  picture: { flex: 1, borderRadius: CARD_RADIUS, overflow: 'hidden' },
  // An image keeps its own size unless width and height are set. Setting only its edges to 0 doesn't resize
  // it.
  face: { position: 'absolute', width: '100%', height: '100%' },
  captions: {
    position: 'absolute',
    left: CAPTION_MARGIN,
    bottom: CAPTION_MARGIN,
    maxWidth: CARD_WIDTH * 0.7,
  },
  wideCaptions: { maxWidth: CAPTION_WIDTH },
  disabledIcon: { padding: 4, borderRadius: 4 },
  pills: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    columnGap: 16,
    rowGap: 8,
    marginTop: 16,
  },
  raised: { backgroundColor: common.tile.backgroundColor, ...shadow },
  pill: { paddingVertical: 8, paddingHorizontal: 10, borderRadius: 16 },
  pillIcon: { width: 16, height: 16 },
  pillText: { marginLeft: 6, color: card.cardOption.color },
  shortcuts: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    marginTop: 24,
    paddingHorizontal: 8,
  },
  // Grows with its label. Shortcuts that don't fit in one row wrap into a second one.
  shortcut: { flexGrow: 1, minWidth: 66, alignItems: 'center', paddingBottom: 8 },
  shortcutIcon: { padding: 12, borderRadius: 24, marginBottom: 8 },
  shortcutLabel: { fontSize: 12, paddingHorizontal: 2 },
});
