import { render, screen } from '@testing-library/react-native';
import { findIcon, listIcons } from './findIcon';
import { Icon } from './Icon';

test('every icon has its drawing', () => {
  expect(listIcons().filter((name) => findIcon(name).shapes().length === 0)).toEqual([]);
});

test('an icon is silent beside a text and speaks where it stands alone', () => {
  render(
    <>
      <Icon name="ico_close" testID="silent" />
      <Icon name="ico_insurance" accessibilityLabel="Assurance" />
    </>,
  );
  expect(screen.getByRole('image', { name: 'Assurance' })).toBeOnTheScreen();
  expect(screen.getByTestId('silent').props.accessible).toBe(false);
});
