/*
 * Draws a profile as a tile to press, with its label, an optional icon and a caption if it is
 * enrolled. `iconType` decides both the icon and the role that a screen reader announces. The tile
 * doesn't remember whether it is selected, so the parent must pass a new `iconType` after a press.
 */
import { Icon, ImportantParagraph, Paragraph, RadioButton, Tile, Wrapper } from '@zq/components';
import type { Profile } from '@zq/multi-profile';
import { StyleSheet, View } from 'react-native';
import { useVigiloTitle } from '@/security/vigilo/useVigiloTitle';

type IconType = 'editable' | 'selected' | 'unselected' | 'none';

type Props<Listed> = {
  profile: Listed;
  iconType?: IconType;
  /**
   * Receives the profile in the caller's own type, so additional fields are still there.
   */
  onPress: (profile: Listed) => void;
  isProfileEnrolledOOB?: boolean;
};

/**
 * Customer of this device, as a tile. If it is "selected" or "unselected", it is one choice among several.
 */
export const ProfileTile = <Listed extends Profile>({
  profile,
  iconType = 'none',
  onPress,
  isProfileEnrolledOOB = false,
}: Props<Listed>) => {
  // Called even for a tile without a caption, because a hook can't depend on a condition.
  const vigiloTitle = useVigiloTitle();
  // For example, 'unselected' gives a radio button with `checked` false, while 'editable' gives a
  // plain button without a checked state.
  const isChoice = iconType === 'selected' || iconType === 'unselected';
  return (
    <Wrapper kind="small" marginHorizontal>
      <Tile
        innerStyle={styles.tile}
        accessibilityRole={isChoice ? 'radio' : 'button'}
        accessibilityState={isChoice ? { checked: iconType === 'selected' } : undefined}
        onPress={() => onPress(profile)}
      >
        <ProfileTileIcon iconType={iconType} />
        <View style={styles.texts}>
          <ImportantParagraph kind="semi">{profile.label}</ImportantParagraph>
          {isProfileEnrolledOOB && <Paragraph kind="caption">{vigiloTitle}</Paragraph>}
        </View>
      </Tile>
    </Wrapper>
  );
};

export const ProfileTileIcon = ({ iconType = 'none' }: { iconType?: IconType }) => {
  if (iconType === 'none') {
    return null;
  }
  return iconType === 'editable' ? (
    <Icon name="ico_editer_informations_dark" style={styles.icon} />
  ) : (
    <View style={styles.mark}>
      <RadioButton selected={iconType === 'selected'} />
    </View>
  );
};

const styles = StyleSheet.create({
  tile: { alignItems: 'center' },
  texts: { flex: 1, alignItems: 'flex-start' },
  icon: { width: 24, height: 24, marginRight: 12 },
  mark: { marginRight: 12 },
});
