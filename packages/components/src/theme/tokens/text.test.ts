import type { TextStyle } from 'react-native';
import { paragraph, paragraphColor, title } from './text';

/**
 * Measures of each font as shares of its size. `below`: from the baseline of the letters to the bottom of the
 * line. `tall`: height of a "d".
 */
const FONTS: Record<string, { below: number; tall: number }> = {
  SourceSansPro: { below: 0.4, tall: 0.712 },
  Montserrat: { below: 0.251, tall: 0.742 },
};

test('every line is high enough for an iPhone to show whole letters', () => {
  const cut = Object.entries<TextStyle>({ ...paragraph, ...paragraphColor, ...title }).filter(
    ([, { fontFamily = '', fontSize = 0, lineHeight }]) => {
      const font = FONTS[fontFamily.split('-')[0]];
      return lineHeight && font && lineHeight - font.below * fontSize < font.tall * fontSize;
    },
  );
  expect(cut).toEqual([]);
});
