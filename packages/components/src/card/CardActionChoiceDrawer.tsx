/*
 * Lays out an emergency choice for a bank card: a description, two pressable rows and a fraud
 * warning below them. The main component picks the texts and icons and hands them down; the rows
 * and the warning hold no state. A press goes straight to the caller's callback, and nothing here
 * locks or blocks a card.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon, type IconSource } from '../icons';
import { palette } from '../theme';
import { TagTile } from '../tiles/Tag';
import { Paragraph } from '../typography/Paragraph';
import { Title } from '../typography/Title';
import { CardDrawerContent } from './CardDrawerContent';
import { CardRow } from './CardRow';
import { CloseCrossIcon } from './CloseCrossIcon';

/**
 * These texts also define the type of `translations`, so a caller must supply all the keys: there
 * is no merge with the defaults. Tags are written in normal case and put in capitals when shown.
 */
const defaultTranslations = {
  title: "Vous rencontrez une situation d'urgence avec votre carte",
  description: 'Votre carte bancaire est égarée, perdue, volée ou utilisée de manière frauduleuse ?',
  lockTitle: 'Verrouiller ma carte',
  temporaryTag: 'Temporaire',
  lockSubtitle: "Restreint fortement l'usage de la carte le temps de la retrouver.",
  blockTitle: 'Faire opposition',
  definitiveTag: 'Définitif',
  blockSubtitle: 'Bloque définitivement la carte, en cas de perte confirmée, vol ou fraude avérée.',
  fraudAlertTitle: 'Votre carte a été utilisée de manière frauduleuse ?',
  fraudAlertText:
    'Vous devez immédiatement faire opposition.\nVous serez invité à contester la/les opérations frauduleuses à la fin du parcours.',
};

/**
 * The component is memoised. Callbacks or texts created anew at each render of the parent make it
 * render again.
 */
export type CardActionChoiceDrawerProps = {
  /**
   * Goes to the close control of the panel. The two rows do not call it, so `onLockPress` and
   * `onBlockPress` must close the panel themselves if it should go after a choice.
   */
  onClose: () => void;
  onLockPress: () => void;
  onBlockPress: () => void;
  /** Replaces all default texts. */
  translations?: typeof defaultTranslations;
  lockIcon?: IconSource;
  forbiddenIcon?: IconSource;
  /**
   * Shared by both rows. It has no default here, so without it `CardRow` receives `undefined`.
   */
  rightArrowIcon?: IconSource;
  warningIcon?: IconSource;
};

/**
 * Content of a panel with two ways to stop a card in an emergency: for a while, or for good. The caller
 * closes the panel.
 */
export const CardActionChoiceDrawer = memo(
  ({
    onClose,
    onLockPress,
    onBlockPress,
    translations: texts = defaultTranslations,
    lockIcon = 'ico_verrouiller',
    forbiddenIcon = 'ico_card_opposition',
    rightArrowIcon,
    warningIcon = 'ico-warning',
  }: CardActionChoiceDrawerProps) => (
    <CardDrawerContent
      title={texts.title}
      closeIcon={<CloseCrossIcon width={16} height={16} />}
      closeSide="right"
      onClose={onClose}
    >
      <Paragraph kind="medium" centered accessibilityRole="text" style={styles.description}>
        {texts.description}
      </Paragraph>
      <Choice
        icon={lockIcon}
        title={texts.lockTitle}
        tag={texts.temporaryTag}
        subtitle={texts.lockSubtitle}
        rightIcon={rightArrowIcon}
        onPress={onLockPress}
      />
      <Choice
        icon={forbiddenIcon}
        title={texts.blockTitle}
        tag={texts.definitiveTag}
        subtitle={texts.blockSubtitle}
        rightIcon={rightArrowIcon}
        onPress={onBlockPress}
      />
      <FraudAlert icon={warningIcon} title={texts.fraudAlertTitle} text={texts.fraudAlertText} />
    </CardDrawerContent>
  ),
);

/**
 * Values for one row, already chosen by the drawer, so that both rows look alike and differ only
 * in content and action.
 */
type ChoiceProps = {
  icon: IconSource;
  title: string;
  tag: string;
  subtitle: string;
  rightIcon?: IconSource;
  onPress: () => void;
};

/**
 * The label joins the three texts for screen readers, with the tag in its original case: `Faire
 * opposition, Définitif, …`, while the screen shows `DÉFINITIF`.
 */
const Choice = ({ icon, title, tag, subtitle, rightIcon, onPress }: ChoiceProps) => (
  <CardRow
    icon={icon}
    iconSize={24}
    title={title}
    titleLines={0}
    tag={
      <TagTile tagcolor={palette.grey300} style={styles.tag}>
        <Paragraph kind="tinyBadge" style={styles.tagText}>
          {tag.toUpperCase()}
        </Paragraph>
      </TagTile>
    }
    description={subtitle}
    descriptionStyle={styles.mediumGrey}
    rightIcon={rightIcon}
    accessibilityLabel={`${title}, ${tag}, ${subtitle}`}
    onPress={onPress}
    innerStyle={styles.choice}
  />
);

/**
 * `accessible` groups the icon and both texts into one element, so a screen reader reads the
 * warning in one go, from the joined label.
 */
const FraudAlert = ({ icon, title, text }: { icon: IconSource; title: string; text: string }) => (
  <View accessible accessibilityRole="text" accessibilityLabel={`${title}. ${text}`} style={styles.alert}>
    <View style={styles.alertIcon}>
      <Icon name={icon} size={24} />
    </View>
    <View style={styles.alertTexts}>
      <Title kind="tertiary" accessibilityRole="text" style={styles.alertTitle}>
        {title}
      </Title>
      <Paragraph kind="caption">{text}</Paragraph>
    </View>
  </View>
);

/**
 * In the alert, `flex: 1` gives the texts the width left beside the icon, so they wrap instead of
 * running out of the box. The icon of 24 sits in a box of 32, which leaves 4 on each side.
 */
const styles = StyleSheet.create({
  description: { color: palette.faceMedium, marginBottom: 16 },
  choice: { borderRadius: 8, marginBottom: 12 },
  tag: { paddingVertical: 2, paddingHorizontal: 6, borderWidth: 1, borderColor: palette.grey400 },
  tagText: { fontFamily: 'SourceSansPro-SemiBold', fontSize: 10, color: palette.faceMain },
  mediumGrey: { color: palette.faceMedium },
  alert: {
    flexDirection: 'row',
    marginTop: 12,
    padding: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: palette.warning,
    backgroundColor: palette.warningBackground,
  },
  alertIcon: { width: 32, height: 32, marginRight: 12, alignItems: 'center' },
  alertTexts: { flex: 1 },
  alertTitle: { color: palette.faceMain, lineHeight: 18, marginBottom: 8 },
});
