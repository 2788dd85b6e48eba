import { render, screen } from '@testing-library/react-native';
import { findIcon, listIcons } from './findIcon';
import { Icon } from './Icon';

test('every icon has its drawing', () => {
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
