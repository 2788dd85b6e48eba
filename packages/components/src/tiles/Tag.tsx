/*
 * Renders a short text in a small coloured box. `Tag` chooses the text colour and passes the box
 * colours to `TagTile`, which falls back to the theme and can also wrap other content.
 */
import { StyleSheet, View, type ViewProps } from 'react-native';
import { useTheme } from '../theme';
import { Paragraph, type ParagraphProps } from '../typography/Paragraph';

type TagProps = {
  children: string;
  /** Background colour of the label. */
  tagcolor?: string;
  kind?: ParagraphProps['kind'];
  /**
   * Adds a border and turns the text from `reverse` to `blue`. The background still comes from
   * `tagcolor` or the theme.
   */
  outline?: boolean;
};

/** A small label beside a text, such as "Clôturé". */
export const Tag = ({ children, tagcolor, kind = 'regularSmallBold', outline = false }: TagProps) => (
  <View style={styles.container}>
    <TagTile tagcolor={tagcolor} outline={outline}>
      <Paragraph kind={kind} kindColor={outline ? 'blue' : 'reverse'} numberOfLines={1}>
        {children}
      </Paragraph>
    </TagTile>
  </View>
);

/** Box of a label. Other chips use it, too. */
export const TagTile = ({
  tagcolor,
  outline = false,
  style,
  ...props
}: ViewProps & Pick<TagProps, 'tagcolor' | 'outline'>) => {
  const { tag } = useTheme().components;
  return (
    <View
      {...props}
      style={[
        styles.tag,
        { backgroundColor: tagcolor ?? tag.regular.backgroundColor },
        outline && { borderWidth: 1, borderColor: tag.outline.borderColor },
        style,
      ]}
    />
  );
};

/**
 * The row direction of `container` keeps the box as wide as its text. In a column, it would
 * stretch across the parent.
 */
const styles = StyleSheet.create({
  container: { flexDirection: 'row', flexWrap: 'wrap' },
  tag: { paddingVertical: 4, paddingHorizontal: 8, borderRadius: 2 },
});
