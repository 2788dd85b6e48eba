/*
 * Checks the role and label of titles, and how far they grow when the phone enlarges text. The
 * size tests need `TextScaleProvider` as a wrapper and a faked window and font scale, since a
 * title's size depends on both.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Dimensions, PixelRatio, StyleSheet, type TextStyle } from 'react-native';
import { TextScaleProvider } from './textScale';
import { ImportantParagraph, Title } from './Title';

test('a title is a heading, but an important paragraph never is', () => {
  render(
    <>
      <Title kind="semi">Mes {3} comptes</Title>
      <ImportantParagraph accessibilityRole="header">Carte bloquée</ImportantParagraph>
    </>,
  );
  // `ImportantParagraph` sets its role after the caller's props, so the "header" passed above has
  // no effect. The label is one string, though the title has three children.
  expect(screen.getAllByRole('header')).toEqual([screen.getByLabelText('Mes 3 comptes')]);
  expect(screen.getByRole('text', { name: 'Carte bloquée' })).toBeOnTheScreen();
});

test.each([
  ['grows with the phone’s text size', 'semi', 'Loisirs', 28],
  ['grows less if it has a long word, which a phone would break in the middle', 'semi', 'Remboursements', 19],
  ['grows less if its question mark would stand alone on a line', 'primary', 'Pourquoi ?', 40],
] as const)('a title %s', (_, kind, text, drawn) => {
  jest.spyOn(Dimensions, 'get').mockReturnValue({ width: 320, height: 568, scale: 2, fontScale: 2 });
  jest.spyOn(PixelRatio, 'getFontScale').mockReturnValue(2);
  render(<Title kind={kind}>{text}</Title>, { wrapper: TextScaleProvider });
  const { fontSize = 0 } = StyleSheet.flatten(screen.getByRole('header').props.style as TextStyle);
  // The style holds the size before the phone doubles it, so 28 stands for a `fontSize` of about
  // 14.
  expect(Math.round(2 * fontSize)).toBe(drawn);
  jest.restoreAllMocks();
});

test('a large title grows when a tablet is turned, if its longest word has more room then', () => {
  // Sets the window for real instead of mocking it, so that a mounted title hears of the change.
  // `act` applies the update before the next check.
  const turn = (width: number) => {
    const window = { width, height: 1000, scale: 2, fontScale: 2 };
    act(() => Dimensions.set({ window, screen: window }));
  };
  const size = () => StyleSheet.flatten(screen.getByRole('header').props.style as TextStyle).fontSize;
  turn(320);
  render(<Title kind="primary">Remboursements</Title>, { wrapper: TextScaleProvider });
  const before = size()!;
  // With 48 for the margins, the room for a word grows from 272 to 520.
  turn(568);
  expect(size()).toBeGreaterThan(before);
});
