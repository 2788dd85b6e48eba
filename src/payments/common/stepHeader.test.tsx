/*
 * Checks the status bar that a step's header brings with it, by rendering a stack with one empty
 * screen below a `SharedStatusBar` for the connected area.
 */
import { NavigationContainer } from '@react-navigation/native';
import { render } from '@testing-library/react-native';
import { SharedStatusBar, themeWrapper } from '@zq/components';
import { StatusBar } from 'react-native';
import { group, makeStack } from '@/shared/navigation/stackScreens';
import { stepHeader } from './stepHeader';

const Empty = () => null;

test('shows dark text in the status bar of a step, even above a red page', () => {
  const Steps = makeStack('SelectTransferSource', [
    ...group(
      stepHeader(() => null),
      [{ route: 'SelectTransferSource', screen: Empty }],
    ),
  ]);
  const { UNSAFE_getAllByType } = render(
    themeWrapper(
      <NavigationContainer>
        <SharedStatusBar kind="connected" />
        <Steps />
      </NavigationContainer>,
    ),
  );
  // The bars are listed in the order of the tree, the outer one first. React Native lets the bar
  // mounted last decide, so the step's dark text is what shows.
  expect(UNSAFE_getAllByType(StatusBar).map(({ props }) => props.barStyle)).toEqual([
    'light-content',
    'dark-content',
  ]);
});
