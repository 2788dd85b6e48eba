/*
 * Checks what a screen reader finds in a widget's row, and how the row's scale moves when a drag
 * starts or ends halfway.
 */
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { useScale } from './dragFeedback';
import { WidgetRow } from './WidgetRow';

test.each([
  [true, true, "Retirer le widget ,Ma carte, de la page d'accueil"],
  [false, false, "Ajouter le widget ,Ma carte, à la page d'accueil"],
])('a row (enabled: %s, removable: %s) has a button that names its widget', (enabled, removable, name) => {
  const onPressIcon = jest.fn();
  render(<WidgetRow label="Ma carte" enabled={enabled} removable={removable} onPressIcon={onPressIcon} />);
  fireEvent.press(screen.getByRole('button', { name }));
  expect(onPressIcon).toHaveBeenCalledTimes(1);
  // The label is drawn, but hidden from screen readers, and the query leaves out hidden elements.
  // Otherwise the name would be read twice.
  expect(screen.queryByText('Ma carte')).toBeNull();
});

test('a widget that has to stay has a name but no button', () => {
  render(<WidgetRow label="Mes comptes" enabled />);
  expect(screen.queryAllByRole('button')).toEqual([]);
  expect(screen.getByText('Mes comptes')).toBeOnTheScreen();
});

test('a row that is dropped early shrinks from its current size', () => {
  jest.useFakeTimers();
  // Only in a browser does JavaScript move the row, so that a test can see it on its way.
  jest.replaceProperty(Platform, 'OS', 'web');
  const { result, rerender } = renderHook(({ isActive }: { isActive: boolean }) => useScale(isActive, 1, 2), {
    initialProps: { isActive: false },
  });
  // An animated value turns into its current number in JSON, which shows it between two renders.
  const scale = () => Number(JSON.stringify(result.current[0].scale));
  const wait = (time: number) => act(() => jest.advanceTimersByTime(time));
  wait(400);
  expect(scale()).toBe(1);

  rerender({ isActive: true });
  // Half of the 300 ms have passed, so the scale is well between 1 and 2.
  wait(150);
  const reached = scale();
  expect(reached).toBeGreaterThan(1.2);
  expect(reached).toBeLessThan(1.8);

  rerender({ isActive: false });
  wait(20);
  // Since `reached` is above 1.2, this limit is above 1. A row that jumped straight back to 1
  // would fail here.
  expect(scale()).toBeGreaterThan(reached - 0.2);
  wait(300);
  expect(scale()).toBe(1);

  rerender({ isActive: true });
  wait(320);
  expect(scale()).toBe(2);
});
