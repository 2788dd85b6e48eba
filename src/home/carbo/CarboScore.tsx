import { Paragraph, formatNumberFrenchFormat } from '@zq/components';
import { StyleSheet, View } from 'react-native';

/** Weight of CO2, such as "0,25 t CO2 équivalent". `score` is in kilograms. */
export const CarboScore = ({ score }: { score: number }) => {
  const weight = weightOf(score);
  return (
    <View
      accessible
      accessibilityLabel={`${weight} CO2 équivalent`}
      role="img"
      style={[styles.row, styles.spaced]}
    >
      <View style={styles.row}>
        <Paragraph kind="extraBold" style={styles.text}>{`${weight} CO`}</Paragraph>
        <View style={styles.index}>
          <Paragraph kind="extraBoldMini" style={styles.small}>
            2
          </Paragraph>
        </View>
      </View>
      <Paragraph kind="extraBold" style={styles.text}>
        équivalent
      </Paragraph>
    </View>
  );
};

const TONNES_FROM = 100;

export const weightOf = (kilograms: number): string =>
  kilograms < TONNES_FROM ? `${write(kilograms)} Kg` : `${write(kilograms / 1000)} t`;

const write = (value: number) => formatNumberFrenchFormat(Math.round(value * 100) / 100);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-end' },
  spaced: { columnGap: 6 },
  text: { fontSize: 20, lineHeight: 26 },
  index: { marginVertical: 4 },
  small: { fontSize: 12, lineHeight: 14 },
});
