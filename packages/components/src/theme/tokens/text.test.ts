import type { TextStyle } from 'react-native';
import { paragraph, paragraphColor, title } from './text';

/** Shares of the size: how far a line reaches below its letters, and how high "d" and "l" stand. */
const FONTS: Record<string, { below: number; tall: number }> = {
  SourceSansPro: { below: 0.4, tall: 0.712 },
  Montserrat: { below: 0.251, tall: 0.742 },
};

test('letters are whole on an iPhone, which cuts off what a low line has no room for at its top', () => {
  const cut = Object.entries<TextStyle>({ ...paragraph, ...paragraphColor, ...title }).filter(
    ([, { fontFamily = '', fontSize = 0, lineHeight }]) => {
      const font = FONTS[fontFamily.split('-')[0]];
      return lineHeight && font && lineHeight - font.below * fontSize < font.tall * fontSize;
    },
  );
  expect(cut).toEqual([]);
});
