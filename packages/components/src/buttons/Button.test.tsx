/*
 * Draws a real button with a label, presses it once, and checks what the press, the screen reader
 * state and the styles become for different props.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { Button } from './Button';
import { ButtonLabel } from './ButtonLabel';

/**
 * The press happens before the return, so `onPress` already holds its result. Styles are flattened
 * because the button receives them as a nested list.
 */
const draw = (props: Partial<Parameters<typeof Button>[0]>) => {
  const onPress = jest.fn();
  render(
    <Button onPress={onPress} {...props}>
      <ButtonLabel>Valider</ButtonLabel>
    </Button>,
  );
  const button = screen.getByRole('button', { name: 'Valider' });
  fireEvent.press(button);
  return { button, onPress, style: StyleSheet.flatten(button.props.style) };
};

test('a disabled button ignores presses, and screen readers announce it as disabled', () => {
  // Proves that a press gets through normally, so the silence of the disabled button below means
  // something.
  expect(draw({}).onPress).toHaveBeenCalledTimes(1);

  const { button, onPress, style } = draw({ disabled: true });
  expect(onPress).not.toHaveBeenCalled();
  expect(button).toBeDisabled();
  expect(style.backgroundColor).toBe('rgba(233, 4, 30, 0.3)');
});

test('a loading button ignores presses and keeps its size', () => {
  // Both props are set on purpose: loading wins, so the button is announced as busy and not as
  // disabled.
  const { button, onPress } = draw({ loading: true, disabled: true });

  expect(onPress).not.toHaveBeenCalled();
  expect(button).toBeBusy();
  expect(button).toBeEnabled();
  expect(screen.getByText('Valider')).toBeOnTheScreen();
  expect(screen.getByTestId('button-content')).toHaveStyle({ opacity: 0 });
});

test('Android keeps the view around the label when the spinner goes', () => {
  draw({});
  expect(screen.getByTestId('button-content')).toHaveProp('collapsable', false);
});

test('a label takes its colour, size and font from its button', () => {
  // The label sets no kind or size itself, so these values can only come from the button.
  draw({ kind: 'dark-outline', size: 'small' });
  expect(screen.getByText('Valider')).toHaveStyle({
    color: '#000000',
    fontSize: 14,
    fontFamily: 'SourceSansPro-SemiBold',
  });
});

test('a round button keeps its own size', () => {
  const { style } = draw({ kind: 'circle' });
  expect(style).toMatchObject({ width: 40, height: 40 });
  // The regular size would bring a minimum width of 208 and stretch the circle.
  expect(style).not.toHaveProperty('minWidth');
});
