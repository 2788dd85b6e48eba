/*
 * Lays out profiles in a section list, with the last used one in a section of its own if the
 * caller gives it. `toSections` splits the profiles and picks the titles, while the look of each
 * profile is left to `renderProfile`. The type parameter lets callers list profiles with
 * additional fields, which `renderProfile` then receives unchanged.
 */
import { Paragraph, StyledReverseSectionList, Title, Wrapper, type TitleProps } from '@zq/components';
import type { Profile } from '@zq/multi-profile';
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { profileWord } from './texts';

type Props<Listed> = {
  profiles: readonly Listed[];
  /** Shown first, in a section of its own. */
  lastUsedProfile?: Listed | null;
  renderProfile: (profile: Listed) => ReactElement | null;
  ListHeaderComponent?: ReactElement;
  ListFooterComponent?: ReactElement;
  titleKind?: TitleProps['kind'];
};

/** List of the customers who share this device. */
export const ProfileList = <Listed extends Profile>({
  profiles,
  lastUsedProfile,
  renderProfile,
  ListHeaderComponent = <Wrapper kind="large" />,
  ListFooterComponent,
  titleKind,
}: Props<Listed>) => (
  <StyledReverseSectionList<Listed, Section<Listed>>
    kind="not-connected"
    sections={toSections(profiles, lastUsedProfile)}
    keyExtractor={({ localId }) => localId}
    renderItem={({ item }) => renderProfile(item)}
    renderSectionHeader={({ section }) => (
      <ProfileListSectionHeader section={section} titleKind={titleKind} />
    )}
    renderSectionFooter={() => <Wrapper kind="large" />}
    ListHeaderComponent={ListHeaderComponent}
    ListFooterComponent={ListFooterComponent}
    ListEmptyComponent={ProfileListEmptyComponent}
    stickySectionHeadersEnabled={false}
    showsVerticalScrollIndicator={false}
    bounces={false}
    overScrollMode="never"
    keyboardShouldPersistTaps="handled"
    automaticallyAdjustKeyboardInsets
  />
);

type Section<Listed> = { title?: string; data: Listed[] };

/**
 * Gives at most one section without a last used profile, and two with one. For the ids 1, 2 and 3
 * with 2 last used, the sections hold [2] and [1, 3].
 */
const toSections = <Listed extends Profile>(
  profiles: readonly Listed[],
  lastUsed?: Listed | null,
): Section<Listed>[] => {
  // No profiles must give no section. React Native's `SectionList` counts a section's header and
  // footer as content, so one empty section would keep the empty component from showing.
  if (!lastUsed) {
    return profiles.length > 0 ? [{ data: [...profiles] }] : [];
  }
  const word = profileWord();
  // `profiles` is expected to include the last used one. A length of 1 therefore means that there
  // are no others, and neither section gets a title. The filter compares ids, since `lastUsed` may
  // be a different object from the one in the list.
  return [
    { title: profiles.length === 1 ? undefined : `Dernier ${word} ZQ utilisé`, data: [lastUsed] },
    {
      title: profiles.length > 1 ? `Autres ${word}s ZQ` : undefined,
      data: profiles.filter(({ localId }) => localId !== lastUsed.localId),
    },
  ];
};

type SectionHeaderProps = { section: { title?: string }; titleKind?: TitleProps['kind'] };

/**
 * A section without a title renders nothing, not even the `Wrapper`, so it leaves no gap.
 */
export const ProfileListSectionHeader = ({ section, titleKind = 'secondary' }: SectionHeaderProps) =>
  section.title ? (
    <Wrapper kind="small" marginHorizontal>
      <Title kind={titleKind}>{section.title}</Title>
    </Wrapper>
  ) : null;

export const ProfileListEmptyComponent = () => (
  <View style={styles.empty}>
    <Paragraph kind="semi" centered>
      {`Vous ne disposez d'aucun autre ${profileWord()} sur ce périphérique`}
    </Paragraph>
  </View>
);

const styles = StyleSheet.create({
  empty: { flexGrow: 1, justifyContent: 'center', alignItems: 'center', padding: 16 },
});
