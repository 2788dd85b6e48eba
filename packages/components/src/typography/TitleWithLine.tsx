import { memo, useRef, useState } from 'react';
import { StyleSheet, Text, View, type LayoutChangeEvent } from 'react-native';
import { useColumnWidth } from '../page/column';
import { getTextCap, useTheme, type Theme } from '../theme';
import { findRoom } from './findRoom';
import { joinPunctuation } from './keepPunctuation';
import { useEnlargement } from './textScale';
import { MARGINS, fitWords, headingLevel, type TitleColor } from './Title';

export type TitleWithLineProps = {
  /** The bank can leave out the title of an operation. */
  children?: string | null;
  kind?: Extract<keyof Theme['components']['common']['movingLine'], 'connexion' | 'primary' | 'secondary'>;
  kindColor?: TitleColor;
  centered?: boolean;
  accessibilityLabel?: string;
  numberOfLines?: number;
};

/** A title with an accent bar under the end of its last line. */
export const TitleWithLine = memo(
  ({
    children,
    kind = 'primary',
    kindColor = 'regular',
    centered = false,
    accessibilityLabel = children ?? undefined,
    numberOfLines,
  }: TitleWithLineProps) => {
    const { title, titleColor, movingLine, lineColor } = useTheme().components.common;
    const line = movingLine[kind];
    const block = useRef<View>(null);
    const [lineWidth, setLineWidth] = useState(0);
    const [blockWidth, setBlockWidth] = useState(Infinity);
    const [room, setRoom] = useState(Infinity);
    const enlargement = useEnlargement();
    const isEnlarged = enlargement > 1;
    const text = joinPunctuation(children ?? '');
    const size = fitWords(
      enlargement,
      text,
      title[kind],
      useColumnWidth() - (centered ? BESIDE_BUTTONS : MARGINS),
    );
    // The bar is hidden until its place is known. Otherwise it would visibly jump.
    const isPlaceKnown = isEnlarged || (lineWidth > 0 && blockWidth < Infinity);

    return (
      <View
        ref={block}
        accessible
        accessibilityRole="header"
        aria-level={headingLevel(kind)}
        accessibilityLabel={accessibilityLabel}
        onLayout={whenInSight((width) => {
          setBlockWidth(width);
          setRoom(findRoom(block.current, centered));
        })}
        style={[centered ? styles.centered : styles.start, { marginBottom: line.height - line.bottom }]}
      >
        <Text
          maxFontSizeMultiplier={getTextCap()}
          numberOfLines={numberOfLines}
          style={[centered && styles.centeredText, title[kind], titleColor[kindColor], size]}
        >
          {text}
        </Text>
        {!isEnlarged && children ? (
          <LastLine text={children} style={title[kind]} onWidth={setLineWidth} />
        ) : null}
        <View
          testID="title-line"
          style={[
            styles.bar,
            line,
            lineColor[kindColor],
            { left: isEnlarged ? 0 : computeLeftValue({ lineWidth, blockWidth, room, line, centered }) },
            !isPlaceKnown && styles.unseen,
          ]}
        />
      </View>
    );
  },
);

/** Width that a centred title leaves free, because a header can have a button beside it. */
const BESIDE_BUTTONS = 96;

/** Ignores a width of 0, which a browser reports for everything on a covered screen. */
const whenInSight =
  (take: (width: number) => void) =>
  ({ nativeEvent }: LayoutChangeEvent) => {
    const { width } = nativeEvent.layout;
    if (width > 0) {
      take(width);
    }
  };

type Measures = {
  lineWidth: number;
  blockWidth: number;
  /**
   * Width from the start of the title at which the bar has to end. Otherwise a long title would push it off
   * the page.
   */
  room: number;
  line: { left: number; width: number };
  centered: boolean;
};

/**
 * Returns the left end of the bar. The end of a text that wraps is unknown, so the bar is at its start there,
 * or in the middle if the title is centred.
 */
const computeLeftValue = ({ lineWidth, blockWidth, room, line, centered }: Measures): number => {
  const isWrapped = lineWidth > blockWidth + 1;
  if (isWrapped) {
    return centered ? (blockWidth - line.width) / 2 : 0;
  }
  return Math.max(0, Math.min(lineWidth + line.left, room - line.width));
};

type LastLineProps = {
  text: string;
  style: Theme['components']['common']['title'][keyof Theme['components']['common']['title']];
  onWidth: (width: number) => void;
};

// Measures the last line as if it didn't wrap, in an invisible box that is wide enough.
const LastLine = ({ text, style, onWidth }: LastLineProps) => (
  <View aria-hidden pointerEvents="none" style={styles.measure}>
    <View style={styles.measureRow}>
      <Text onLayout={whenInSight(onWidth)} style={style}>
        {text.slice(text.lastIndexOf('\n') + 1)}
      </Text>
    </View>
  </View>
);

const styles = StyleSheet.create({
  start: { alignSelf: 'flex-start' },
  centered: { alignSelf: 'center' },
  centeredText: { textAlign: 'center' },
  bar: { position: 'absolute' },
  unseen: { opacity: 0 },
  measure: { position: 'absolute', left: 0, right: 0, height: 0, overflow: 'hidden' },
  measureRow: { width: 4000, flexDirection: 'row' },
});
