import { fireEvent, render, screen } from '@testing-library/react-native';
import { themeWrapper } from '@zq/components';
import {
  getDefaultHeaderNavigationOptions,
  getHeaderCameraNavigationOptions,
  getHeaderNavigationOptions,
  handleNavigationBackPress,
} from './header';

test.each([
  ['a stack', getDefaultHeaderNavigationOptions],
  ['a page', getHeaderNavigationOptions],
  ['a camera', getHeaderCameraNavigationOptions],
])('the arrow over %s goes back, or to the start where nothing lies beneath', (_name, getOptions) => {
  const navigation = { canGoBack: jest.fn(() => true), goBack: jest.fn(), navigate: jest.fn() };
  const { headerLeft } = getOptions({ onBackPress: handleNavigationBackPress(navigation), kind: 'dark' });
  render(themeWrapper(<>{headerLeft?.({})}</>));
  const pressBack = () => fireEvent.press(screen.getByRole('button', { name: "Retour à l'écran précédent" }));

  pressBack();
  expect([navigation.goBack.mock.calls.length, navigation.navigate.mock.calls]).toEqual([1, []]);
  navigation.canGoBack.mockReturnValue(false);
  pressBack();
  expect([navigation.goBack.mock.calls.length, navigation.navigate.mock.calls]).toEqual([
    1,
    [['AppEntryLoading']],
  ]);
});
