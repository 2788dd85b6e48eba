import { Image, StyleSheet, Text, View, type ImageSourcePropType } from 'react-native';
import { palette } from '../theme';

export type UserpicProps = {
  /** Missing if the bank doesn't name the person. */
  name?: string | null;
  size: number;
  radius?: number;
  /** Chooses the background colour by the name. */
  colorize?: boolean;
  /** Photo to show instead of the initials. */
  source?: ImageSourcePropType;
};

/**
 * Picture of a person: a photo or their initials. Screen readers ignore it, because the name stands beside
 * it.
 */
export const Userpic = ({ name, size, radius = size / 2, colorize = false, source }: UserpicProps) => {
  const known = name ?? '';
  const box = { width: size, height: size, borderRadius: radius };
  return source ? (
    <Image source={source} aria-hidden style={box} />
  ) : (
    <View
      aria-hidden
      importantForAccessibility="no-hide-descendants"
      style={[styles.ground, box, colorize && { backgroundColor: colorOf(known) }]}
    >
      <Text allowFontScaling={false} style={[styles.initials, { fontSize: size * 0.4 }]}>
        {initialsOf(known)}
      </Text>
    </View>
  );
};

/** Returns the initials of the first and the last word. Only letters and digits count. */
export const initialsOf = (name: string): string => {
  const letters = name.split(/\s+/).flatMap((word) => word.match(/[\p{L}\p{N}]/u) ?? []);
  return [letters[0], letters.length > 1 ? letters.at(-1) : ''].join('').toLocaleUpperCase('fr');
};

/** Background colours on which white letters are readable. */
const colors = [
  palette.frenchBlue,
  palette.pelagio,
  palette.jovix200,
  palette.jovix300,
  palette.gestionDeleguee,
  palette.bourse100,
  palette.positive,
  palette.purple,
];

const colorOf = (name: string): string => {
  const sum = Array.from(name).reduce((total, letter) => (total * 31 + letter.codePointAt(0)!) % 9973, 0);
  return colors[sum % colors.length];
};

const styles = StyleSheet.create({
  ground: { alignItems: 'center', justifyContent: 'center', backgroundColor: palette.grayFont2 },
  initials: { color: palette.faceWhite, fontFamily: 'Montserrat-SemiBold' },
});
