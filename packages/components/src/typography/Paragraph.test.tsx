import { render, screen } from '@testing-library/react-native';
import { Paragraph } from './Paragraph';

test('a sign that French sets apart stays on the line of its word', () => {
  render(<Paragraph testID="question">Code oublié ? Appelez-nous</Paragraph>);
  expect(screen.getByTestId('question').props.children).toBe('Code oublié\u00A0? Appelez-nous');
});
