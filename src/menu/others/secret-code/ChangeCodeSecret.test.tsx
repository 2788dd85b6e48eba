/*
 * Renders the screen inside the providers it needs, types three codes on a simulated bank's keypad
 * and checks what is announced for accessibility. The confirmation differs from the new code, so
 * the run ends in a mistake and returns to the first step.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { themeWrapper } from '@zq/components';
import { SDKProvider, type SDKConfiguration } from '@zq/core';
import { AccessibilityInfo } from 'react-native';
import { createRootStore } from '@/app/store/RootStore';
import { StoresContext } from '@/shared/store/access';
import { connectToBank } from '../../../../sandbox/testing';
import { ChangeCodeSecret } from './ChangeCodeSecret';

const configuration = { zqSiteBaseUrl: 'https://bank.test' } as SDKConfiguration;
const Stack = createNativeStackNavigator();

test('says which code to type each time it is another one, also after a mistake', async () => {
  connectToBank().signIn('10000001');
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions');
  render(
    themeWrapper(
      <SDKProvider config={configuration}>
        <StoresContext.Provider value={createRootStore()}>
          <NavigationContainer>
            <Stack.Navigator>
              <Stack.Screen name="ChangeSecretCode" component={ChangeCodeSecret} />
            </Stack.Navigator>
          </NavigationContainer>
        </StoresContext.Provider>
      </SDKProvider>,
    ),
  );
  // Any code leads on, because the bank checks all three together.
  const typeAny = async (place: number) => {
    // The keys are awaited, since they need not be there at the first render.
    const keys = await screen.findAllByRole('button', { name: /^Ligne du (haut|bas), / });
    // One key pressed six times makes a complete code.
    for (let digit = 0; digit < 6; digit += 1) {
      fireEvent.press(keys[place]);
    }
    fireEvent.press(screen.getByRole('button', { name: 'Valider le code secret' }));
  };
  // Three different keys give three different codes: the second isn't refused as identical to the
  // first, and the third can't confirm the second.
  await typeAny(0);
  await typeAny(1);
  await typeAny(2);
  const said = announce.mock.calls.map(([text]) => text);
  // Announcements that count the typed digits are left out. Four remain: one for each step, then
  // the first again.
  expect(said.filter((text) => !text.includes('chiffres sur 6'))).toEqual([
    expect.stringContaining('code secret actuel'),
    expect.stringContaining('Saisissez votre nouveau code secret'),
    'Confirmez votre nouveau code secret.',
    expect.stringContaining('code secret actuel'),
  ]);
});
