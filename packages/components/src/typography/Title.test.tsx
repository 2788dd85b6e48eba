import { render, screen } from '@testing-library/react-native';
import { ImportantParagraph, Title } from './Title';

test('a title is a heading, but an important paragraph never is', () => {
  render(
    <>
      <Title kind="semi">Mes {3} comptes</Title>
      <ImportantParagraph accessibilityRole="header">Carte bloquée</ImportantParagraph>
    </>,
  );
  expect(screen.getAllByRole('header')).toEqual([screen.getByLabelText('Mes 3 comptes')]);
  expect(screen.getByRole('text', { name: 'Carte bloquée' })).toBeOnTheScreen();
});
