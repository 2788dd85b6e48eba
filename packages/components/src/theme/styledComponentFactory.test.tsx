import { render, screen } from '@testing-library/react-native';
import { Text, View } from 'react-native';
import { css } from './css';
import { lightTheme, type Theme } from './lightTheme';
import { palette } from './palette';
import { styledComponentFactory } from './styledComponentFactory';
import { ThemeProvider } from './ThemeProvider';

test('the style of the caller overrides the outer style, which overrides the inner one', () => {
  const Inner = styledComponentFactory.View({ width: 1, height: 1, margin: 1 });
  const Outer = styledComponentFactory(Inner)({ height: 2, margin: 2 });

  render(<Outer testID="box" style={{ margin: 3 }} />);

  expect(screen.getByTestId('box')).toHaveStyle({ width: 1, height: 2, margin: 3 });
});

test('a style can read the props and the theme of the nearest provider', () => {
  const Label = styledComponentFactory(Text)<{ kind: 'error' | 'valid' }>(({ kind, theme }) => [
    theme.components.common.paragraph.regular,
    theme.components.common.paragraphColor[kind],
  ]);
  const { paragraph } = lightTheme.components.common;
  const paragraphColor = { error: { color: palette.blueDark } };
  const theme = { components: { common: { paragraph, paragraphColor } } } as unknown as Theme;

  render(
    <>
      <Label kind="error">ici</Label>
      <ThemeProvider theme={theme}>
        <Label kind="error">là</Label>
      </ThemeProvider>
    </>,
  );

  expect(screen.getByText('ici')).toHaveStyle({ color: palette.error, fontSize: 16 });
  expect(screen.getByText('là')).toHaveStyle({ color: palette.blueDark, fontSize: 16 });
});

test('props from `attrs` override those of the caller, and styles can read them', () => {
  const Heading = styledComponentFactory(Text).attrs<{ level?: number }>(({ level = 1 }) => ({
    accessibilityRole: 'header',
    level: level + 1,
  }))<{
    level?: number;
  }>(({ level = 0 }) => ({ fontSize: 10 * level }));

  render(
    <Heading level={2} accessibilityRole="text">
      Titre
    </Heading>,
  );

  expect(screen.getByRole('header')).toHaveStyle({ fontSize: 30 });
});

test('a style written as text can contain fragments and values from props', () => {
  const frame = css<{ wide: boolean }>`
    border: 1px solid ${palette.grey400};
    width: ${({ wide }) => (wide ? 200 : 100)}px;
  `;
  const Box = styledComponentFactory(View)<{ wide: boolean }>`
    /* the frame first */
    ${frame}
    padding: 4px 8px;
    line-height: 22px;
    font-family: 'Montserrat-Bold';
    box-shadow: 0px 4px 4px rgba(0, 0, 0, 0.12);
    elevation: 4;
  `;

  render(<Box wide testID="box" />);

  expect(screen.getByTestId('box')).toHaveStyle({
    borderWidth: 1,
    borderStyle: 'solid',
    borderColor: palette.grey400,
    width: 200,
    paddingTop: 4,
    paddingRight: 8,
    paddingBottom: 4,
    paddingLeft: 8,
    lineHeight: 22,
    fontFamily: 'Montserrat-Bold',
    boxShadow: '0px 4px 4px rgba(0, 0, 0, 0.12)',
    elevation: 4,
  });
});
