import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, screen } from '@testing-library/react-native';
import { SDKContext, storage } from '@zq/core';
import { OobSDKWrapper } from '@zq/oob-sdk';
import type { ContextType } from 'react';
import { Text } from 'react-native';
import { makeRootStore } from '@/app/store/RootStore';
import { provideRootStore } from '@/shared/store/access';
import { useActivationStatus } from './useActivationStatus';

const Stack = createNativeStackNavigator();
const configuration = { appType: 'PRI' } as ContextType<typeof SDKContext>;
const Step = () => <Text>{useActivationStatus().join()}</Text>;
const OK = { sdkReturnCode: '00', sdkReturnLabel: 'OK' };
const slowly = () => new Promise<typeof OK>((resolve) => setTimeout(() => resolve(OK), 2_000));

afterEach(() => jest.restoreAllMocks());

test.each([
  ['is slow', slowly],
  ['fails', () => Promise.reject(new Error('broken'))],
])('names the phone once, and registers it once for pushes, even if the SDK %s', async (_, answer) => {
  jest.useFakeTimers();
  storage.User.setItem('seaId', 'phone');
  storage.Global.setItem('pushToken', 'token');
  const root = makeRootStore();
  provideRootStore(root);
  root.oobEnrollment.idSSE = 'phone';
  root.oobEnrollment.terminalName = 'Mon téléphone';
  jest.spyOn(OobSDKWrapper, 'activate').mockResolvedValue(OK);
  jest
    .spyOn(OobSDKWrapper, 'getStatusActivation')
    .mockResolvedValue({ ...OK, sdkDataResponseList: [{ key: 'PROGRESS', value: '100' }] });
  const name = jest.spyOn(OobSDKWrapper, 'updateSSEInfo').mockImplementation(answer);
  const register = jest.spyOn(OobSDKWrapper, 'notifyOOB').mockImplementation(answer);
  render(
    <SDKContext.Provider value={configuration}>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="Activation" component={Step} />
        </Stack.Navigator>
      </NavigationContainer>
    </SDKContext.Provider>,
  );
  await act(() => jest.advanceTimersByTimeAsync(10_000));
  expect(screen.getByText('true,100')).toBeOnTheScreen();
  expect([name.mock.calls, register.mock.calls]).toEqual([
    [['Mon téléphone', 'phone']],
    [['UPDATE_PUSH_ID', 'token']],
  ]);
});
