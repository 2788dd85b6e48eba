import { fireEvent, render, screen } from '@testing-library/react-native';
import { themeWrapper } from '@zq/components';
import { WeroAccountTile } from './WeroAccountTile';

test('is a button for a screen reader', () => {
  const onPress = jest.fn();
  render(themeWrapper(<WeroAccountTile title="Anna" subtitle="06 12 34 56 78" onPress={onPress} />));
  fireEvent.press(screen.getByRole('button', { name: 'Anna, 06 12 34 56 78' }));
  expect(onPress).toHaveBeenCalledTimes(1);
});
