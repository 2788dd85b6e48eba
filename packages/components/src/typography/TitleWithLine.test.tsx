/*
 * Checks where the bar under a title starts, and when it shows. No layout runs in a test, so the
 * helpers send the widths themselves: one for the invisible copy of the last line, one for the
 * whole title. The bar needs both, unless text is enlarged.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Dimensions, PixelRatio, StyleSheet, type TextStyle } from 'react-native';
import { palette } from '../theme';
import { TextScaleProvider } from './textScale';
import { TitleWithLine } from './TitleWithLine';

const layOut = (element: Parameters<typeof fireEvent>[0], width: number) =>
  fireEvent(element, 'layout', { nativeEvent: { layout: { width } } });

const measure = (text: string, width: number) => {
  // The title is drawn twice, and the copy that is measured comes last. It is hidden from screen
  // readers, so the query has to include hidden elements.
  const measured = screen.getAllByText(text, { includeHiddenElements: true }).at(-1)!;
  // Capitals are wider than the letters of the original text.
  expect(measured).toHaveStyle({ textTransform: 'uppercase' });
  layOut(measured, width);
};

const enlargeText = (factor: number) => jest.spyOn(PixelRatio, 'getFontScale').mockReturnValue(factor);

// The copy is only drawn at the usual text size, so each test starts from that.
beforeEach(() => enlargeText(1));
afterEach(() => jest.restoreAllMocks());

// The theme moves the bar back from the end of the line, by 30 for "primary" and 35 for
// "connexion". For a width of 20 this gives -10, which is raised to 0.
test.each([
  ['primary', 100, 70],
  ['connexion', 100, 65],
  ['primary', 20, 0],
] as const)('below a %s title %s wide the bar starts at %s', (kind, width, left) => {
  render(<TitleWithLine kind={kind}>Récapitulatif</TitleWithLine>);
  const bar = () => screen.getByTestId('title-line');
  expect(bar()).toHaveStyle({ width: 60, height: 3, opacity: 0 });

  measure('Récapitulatif', width);
  // One width isn't enough: the title could still turn out to be narrower than its text, which
  // would mean that it wraps.
  expect(bar()).toHaveStyle({ opacity: 0 });
  layOut(screen.getByRole('header'), 300);
  expect(bar()).toHaveStyle({ left });
  expect(bar()).not.toHaveStyle({ opacity: 0 });

  // A browser reports these widths for a screen that another one covers.
  measure('Récapitulatif', 0);
  layOut(screen.getByRole('header'), 0);
  // Had the widths of 0 been taken, the bar would have gone back to 0 and vanished.
  expect(bar()).toHaveStyle({ left });
});

test('the bar is below the last line', () => {
  render(<TitleWithLine kindColor="alert">{'Mes comptes\ncourants'}</TitleWithLine>);
  // Only the part after the line break is measured, so the bar starts at 130 - 30 = 100.
  measure('courants', 130);
  expect(screen.getByTestId('title-line')).toHaveStyle({ left: 100, backgroundColor: palette.redZQPrimary });
});

// A line of 400 in a title of 300 must have wrapped. The centred bar, 60 wide, then starts at (300
// - 60) / 2 = 120.
test.each([
  [false, 0],
  [true, 120],
])('the bar stays below a text that wraps (centred: %s)', (centered, left) => {
  render(<TitleWithLine centered={centered}>Récapitulatif</TitleWithLine>);
  layOut(screen.getByRole('header'), 300);
  measure('Récapitulatif', 400);
  expect(screen.getByTestId('title-line')).toHaveStyle({ left });
});

test('with enlarged text the bar is at the left, and nothing is measured', () => {
  enlargeText(1.3);
  render(<TitleWithLine>Récapitulatif</TitleWithLine>, { wrapper: TextScaleProvider });
  // A single match means that the copy for measuring is absent.
  expect(screen.getAllByText('Récapitulatif', { includeHiddenElements: true })).toHaveLength(1);
  expect(screen.getByTestId('title-line')).toHaveStyle({ left: 0 });
});

// Both values are drawn as an empty text, without a copy to measure.
test.each([undefined, null])(
  'the page is drawn even if the bank sends %s as the title of an operation',
  (title) => {
    render(<TitleWithLine>{title}</TitleWithLine>);
    expect(screen.getByTestId('title-line')).toBeOnTheScreen();
  },
);

test('a long word grows only as far as it fits on the screen', () => {
  enlargeText(2);
  jest.spyOn(Dimensions, 'get').mockReturnValue({ width: 320, height: 568, scale: 2, fontScale: 2 });
  const sizeOf = (text: string) => {
    render(<TitleWithLine>{text}</TitleWithLine>, { wrapper: TextScaleProvider });
    const { fontSize = 0 } = StyleSheet.flatten(screen.getByText(text).props.style as TextStyle);
    return Math.round(2 * fontSize);
  };
  // The short words grow to 44, while the long one stops at 29 to stay in one piece.
  expect(['À qui ?', 'Récapitulatif'].map(sizeOf)).toEqual([44, 29]);
});
