import { fireEvent, render, screen } from '@testing-library/react-native';
import { PixelRatio } from 'react-native';
import { palette } from '../theme';
import { TitleWithLine } from './TitleWithLine';

const measure = (text: string, width: number) => {
  const measured = screen.getAllByText(text, { includeHiddenElements: true }).at(-1)!;
  // Capitals are wider than the letters that the screen wrote.
  expect(measured).toHaveStyle({ textTransform: 'uppercase' });
  fireEvent(measured, 'layout', { nativeEvent: { layout: { width } } });
};

const enlargeText = (factor: number) => jest.spyOn(PixelRatio, 'getFontScale').mockReturnValue(factor);

beforeEach(() => enlargeText(1));
afterEach(() => jest.restoreAllMocks());

test.each([
  ['primary', 100, 70],
  ['connexion', 100, 65],
  ['primary', 20, 0],
] as const)('below a %s title %s wide the bar starts at %s', (kind, width, left) => {
  render(<TitleWithLine kind={kind}>Récapitulatif</TitleWithLine>);
  expect(screen.getByTestId('title-line')).toHaveStyle({ left: 0, width: 60, height: 3 });

  measure('Récapitulatif', width);
  expect(screen.getByTestId('title-line')).toHaveStyle({ left });
});

test('only the last line counts', () => {
  render(<TitleWithLine kindColor="alert">{'Mes comptes\ncourants'}</TitleWithLine>);
  measure('courants', 130);
  expect(screen.getByTestId('title-line')).toHaveStyle({ left: 100, backgroundColor: palette.redZQPrimary });
});

test.each([
  [false, 0],
  [true, 120],
])('the bar stays below a text that wraps (centred: %s)', (centered, left) => {
  render(<TitleWithLine centered={centered}>Récapitulatif</TitleWithLine>);
  fireEvent(screen.getByRole('header'), 'layout', { nativeEvent: { layout: { width: 300 } } });
  measure('Récapitulatif', 400);
  expect(screen.getByTestId('title-line')).toHaveStyle({ left });
});

test('with enlarged text the bar stands at the left and nothing is measured', () => {
  enlargeText(1.3);
  render(<TitleWithLine>Récapitulatif</TitleWithLine>);
  expect(screen.getAllByText('Récapitulatif', { includeHiddenElements: true })).toHaveLength(1);
  expect(screen.getByTestId('title-line')).toHaveStyle({ left: 0 });
});
