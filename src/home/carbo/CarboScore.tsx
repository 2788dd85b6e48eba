/*
 * Writes a weight in kilograms or tonnes and draws it with a lowered 2 after "CO". The pieces are
 * separate texts, so the outer view is a single accessible element that carries the whole label.
 */
import {
  Paragraph,
  formatNumberFrenchFormat,
  useColumnWidth,
  useComponentsTheme,
  useFittedText,
} from '@zq/components';
import { StyleSheet, View } from 'react-native';

/** Weight of CO2, such as "0,25 t CO2 équivalent". `score` is in kilograms. */
export const CarboScore = ({ score }: { score: number }) => {
  const weight = weightOf(score);
  const { extraBold } = useComponentsTheme().components.common.paragraph;
  const look = { ...extraBold, fontSize: 20, lineHeight: 26 };
  // The size is fitted to "équivalent" alone, because the row can wrap between the weight and this
  // word. The weight then takes the same size.
  const size = useFittedText(EQUIVALENT, look, useColumnWidth() - BESIDE_SCORE);
  return (
    <View
      accessible
      accessibilityLabel={`${weight} CO2 équivalent`}
      role="img"
      style={[styles.row, styles.spaced]}
    >
      <View style={styles.row}>
        <Paragraph kind="extraBold" style={size}>{`${weight} CO`}</Paragraph>
        <View style={styles.index}>
          <Paragraph kind="extraBoldMini" style={styles.small}>
            2
          </Paragraph>
        </View>
      </View>
      <Paragraph kind="extraBold" style={size}>
        {EQUIVALENT}
      </Paragraph>
    </View>
  );
};

const EQUIVALENT = 'équivalent';
/** Width of the picture and of all margins. */
const BESIDE_SCORE = 136;

/**
 * In kilograms. From this value on, the weight is written in tonnes: 99.5 stays "99,5 Kg", but 100
 * becomes "0,1 t".
 */
const TONNES_FROM = 100;

export const weightOf = (kilograms: number): string =>
  kilograms < TONNES_FROM ? `${write(kilograms)} Kg` : `${write(kilograms / 1000)} t`;

/**
 * Keeps two decimals at most: 45.678 becomes 4567.8, is rounded to 4568 and ends as 45.68.
 */
const write = (value: number) => formatNumberFrenchFormat(Math.round(value * 100) / 100);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-end' },
  spaced: { columnGap: 6 },
  index: { marginVertical: 4 },
  small: { fontSize: 12, lineHeight: 14 },
});
