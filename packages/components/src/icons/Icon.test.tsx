/*
 * Tests the icons as a phone shows them. One test goes through the whole table of names, the
 * others render an icon and read the props of its views.
 */
import { render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { findIcon, listIcons } from './findIcon';
import { Icon } from './Icon';

test('every icon has its drawing', () => {
  // Calling `shapes()` also loads the module of a library icon. Its row gets at least the joined
  // path, so what can fail for it is the loading.
  expect(listIcons().filter((name) => findIcon(name).shapes().length === 0)).toEqual([]);
});

test('screen readers ignore an icon without a label', () => {
  render(
    <>
      <Icon name="ico_close" testID="silent" />
      <Icon name="ico_insurance" accessibilityLabel="Assurance" />
    </>,
  );
  expect(screen.getByRole('image', { name: 'Assurance' })).toBeOnTheScreen();
  expect(screen.getByTestId('silent').props.accessible).toBe(false);
});

test('a phone draws an icon in the requested size, not in the size of its drawing', () => {
  render(<Icon name="ico_close" size={40} testID="large" />);
  expect(screen.getByTestId('large').props).toMatchObject({
    bbWidth: 40,
    bbHeight: 40,
    vbWidth: 24,
    vbHeight: 24,
  });
});

test('a phone fades a pale icon once, and not its shapes as well', () => {
  render(<Icon name="ico_close" style={{ opacity: 0.6 }} testID="pale" />);
  const pale = screen.getByTestId('pale');
  // Looks at host views only, whose `type` is a string, because the components around them may
  // carry the same opacity.
  const faded = pale.findAll(
    ({ type, props }) =>
      typeof type === 'string' && (StyleSheet.flatten(props.style)?.opacity ?? props.opacity ?? 1) !== 1,
  );
  expect(faded.map(({ type }) => type)).toEqual([pale.type]);
});
