/*
 * Checks `memoTile` with a small tile that reports each render to `draw`, so the calls of `draw`
 * are the renders that weren't skipped.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { memoTile } from './memoTile';

test('a tile renders again for a new value but not for a new `onPress`, and a press runs the latest one', () => {
  const draw = jest.fn();
  const Tile = memoTile(({ label, onPress }: { label: string; onPress?: () => void }) => {
    draw(label);
    return <Text onPress={onPress}>{label}</Text>;
  });
  const [former, latest] = [jest.fn(), jest.fn()];
  render(<Tile label="Livret A" onPress={former} />);
  screen.rerender(<Tile label="Livret A" onPress={latest} />);
  fireEvent.press(screen.getByText('Livret A'));
  expect(former).not.toHaveBeenCalled();
  expect(latest).toHaveBeenCalledTimes(1);
  // Two renders with the same label leave one call, although the press above already ran the
  // second handler.
  expect(draw.mock.calls).toEqual([['Livret A']]);

  screen.rerender(<Tile label="PEL" onPress={latest} />);
  expect(draw).toHaveBeenLastCalledWith('PEL');
});
