/*
 * Checks what a screen reader learns from the tile: its role, its name and whether it is busy.
 * Both tests find the tile by role and name, so a change in how the name is put together breaks
 * them too.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { themeWrapper } from '@zq/components';
import { WeroAccountTile } from './WeroAccountTile';

test('is a button for a screen reader', () => {
  const onPress = jest.fn();
  render(themeWrapper(<WeroAccountTile title="Anna" subtitle="06 12 34 56 78" onPress={onPress} />));
  fireEvent.press(screen.getByRole('button', { name: 'Anna, 06 12 34 56 78' }));
  expect(onPress).toHaveBeenCalledTimes(1);
});

test('no longer tells TalkBack that it is busy once the answer is there', () => {
  // Draws the same tile in both states, so that `rerender` updates the mounted tile instead of
  // mounting a new one.
  const draw = (isLoading: boolean) =>
    themeWrapper(<WeroAccountTile title="Anna" isLoading={isLoading} onPress={jest.fn()} />);
  render(draw(true));
  screen.rerender(draw(false));
  // Without this value, Android would keep "busy" in the name of the tile.
  expect(screen.getByRole('button', { name: 'Anna' })).toHaveProp(
    'accessibilityState',
    expect.objectContaining({ busy: false }),
  );
});
