import { openLinkInExternalBrowser, parseHtml } from '@zq/core';
import { memo, useMemo } from 'react';
import { StyleSheet, Text, View, type StyleProp, type TextStyle } from 'react-native';
import { useTheme } from '../theme';
import { keepPunctuation } from '../typography/keepPunctuation';
import { keyboardPress } from '../typography/keyboardPress';
import { Paragraph } from '../typography/Paragraph';
import { textBlocksOf, type TextRun } from './textBlocks';

export type RichTextProps = {
  html: string;
  /** Centres even text that is outside a paragraph. */
  centered?: boolean;
  style?: StyleProp<TextStyle>;
};

/**
 * Draws the text of an HTML document from the bank in the application's own fonts. Keeps only words and
 * emphasis.
 */
export const RichText = memo(({ html, centered, style }: RichTextProps) => {
  const { regular } = useTheme().components.common.paragraph;
  const blocks = useMemo(() => textBlocksOf(parseHtml(html), centered ? 'center' : 'left'), [html, centered]);
  const { fontFamily } = StyleSheet.flatten([regular, style]);
  return (
    <View style={styles.blocks}>
      {blocks.map(({ runs, alignment }, position) => (
        // oxlint-disable-next-line react/no-array-index-key -- a text's parts have nothing but their place
        <Paragraph key={position} style={[style, { textAlign: alignment }]}>
          {runs.map((run, place) => (
            // oxlint-disable-next-line react/no-array-index-key -- the same
            <Run key={place} run={run} fontFamily={fontFamily} />
          ))}
        </Paragraph>
      ))}
    </View>
  );
});

const Run = ({ run, fontFamily }: { run: TextRun; fontFamily?: string }) => {
  const { text, isStrong, isItalic, isUnderlined, color, size, link } = run;
  const open =
    link && /^(https?|tel|mailto):/i.test(link) ? () => void openLinkInExternalBrowser(link) : undefined;
  return (
    <Text
      onPress={open}
      {...(open && keyboardPress(open))}
      style={{
        // Bold is a font file of its own.
        ...(isStrong && { fontFamily: fontFamily?.replace(/-\w+$/, '-Bold') }),
        ...(isItalic && { fontStyle: 'italic' }),
        ...(isUnderlined && { textDecorationLine: 'underline' }),
        ...(color && { color }),
        ...(size && { fontSize: size, lineHeight: 1.375 * size }),
      }}
    >
      {keepPunctuation(text)}
    </Text>
  );
};

const styles = StyleSheet.create({ blocks: { gap: 8 } });
