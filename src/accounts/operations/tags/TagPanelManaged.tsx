/*
 * Shows the tags of an operation as chips in one pressable tile, or an invitation to add some if
 * there are none. The caller decides what a press does. While `loading` is true, the spinner
 * replaces the whole tile, so it can't be pressed.
 */
import {
  FlexTitle,
  Icon,
  LineSeparator,
  Paragraph,
  Tile,
  Title,
  Wrapper,
  useComponentsTheme,
} from '@zq/components';
import { StyleSheet, View } from 'react-native';
import { TagDico } from '@/accounts/accountTexts';
import { ChangeUnderWay } from '../detail/ChangeUnderWay';
import type { Tag } from '../records';

type Props = { tags: Tag[]; onPress: () => void };

/** Tags of an operation, or a spinner while its category changes. */
export const TagPanelManaged = ({ loading, ...props }: Props & { loading: boolean }) =>
  loading ? <ChangeUnderWay /> : <TagPanel {...props} />;

/**
 * The chips use their position as key, so two tags with the same label don't clash.
 */
const TagPanel = ({ tags, onPress }: Props) => {
  const hasTags = tags.length > 0;
  return (
    <Wrapper kind="regular">
      <Wrapper kind="small">
        <Title kind="semi">{TagDico.TITRE_TAGS_ASSOCIES}</Title>
      </Wrapper>
      <Wrapper kind="regular">
        <Tile withPadding={false} onPress={onPress} accessibilityLabel={invitation(tags)}>
          <View style={styles.row}>
            <View style={styles.tags}>
              {hasTags ? (
                tags.map(({ label }, index) => <TagChip key={index} label={label} />)
              ) : (
                <FlexTitle kind="semi" accessibilityRole="text">
                  {TagDico.MESSAGE_AUCUN_TAG}
                </FlexTitle>
              )}
            </View>
            <Icon name={hasTags ? 'ico_edit' : 'plus'} size={24} />
          </View>
        </Tile>
      </Wrapper>
      <LineSeparator />
    </Wrapper>
  );
};

/**
 * Text that a screen reader gets for the whole tile. The tags "loyer" and "maison" give
 * "loyer,maison" followed by the hint about changing them. It names every tag, even those that the
 * single line cuts off.
 */
const invitation = (tags: Tag[]) =>
  tags.length > 0
    ? `${tags.map(({ label }) => label).join(',')} ${TagDico.MESSAGE_MODIFICATION_TAG}`
    : `${TagDico.MESSAGE_AUCUN_TAG} ${TagDico.MESSAGE_INJONCTION_TAG}`;

const TagChip = ({ label }: Tag) => {
  const { borderColor } = useComponentsTheme().components.common.border.strong;
  return (
    <View style={[styles.chip, { backgroundColor: borderColor }]}>
      <Paragraph kind="semi" kindColor="reverse" numberOfLines={1}>
        {label}
      </Paragraph>
    </View>
  );
};

/**
 * Three chips of full width take 93% of the line, and the two gaps 24 more. They fit completely if
 * the line is at least about 343 wide.
 */
const styles = StyleSheet.create({
  row: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
    paddingVertical: 14,
  },
  // Shows one line with about three tags. The page that opens on a press shows them all.
  tags: { flex: 1, flexDirection: 'row', overflow: 'hidden', gap: 12, marginRight: 8 },
  chip: { maxWidth: '31%', paddingHorizontal: 8, paddingVertical: 4, borderRadius: 2 },
});
