import { render, screen } from '@testing-library/react-native';

import { Icon } from './Icon';
import { icons, type IconName } from './icons';

test('every icon has its drawing', () => {
  const names = Object.keys(icons) as IconName[];
  expect(names.filter((name) => icons[name].shapes().length === 0)).toEqual([]);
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
