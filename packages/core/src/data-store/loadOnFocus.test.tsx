/*
 * Checks when a screen loads its data as it comes to the front, for a `RemoteField` and a
 * `DataStore` alike. Each reader wraps one of them in a hook for the page and a function that
 * clears it. The tests then move the focus or clear the data, and look at the state shown and the
 * number of loads.
 */
import { NavigationContainer, useFocusEffect } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { observer } from 'mobx-react-lite';
import { useCallback } from 'react';
import { DataStore, RemoteField, useFocusDataStore, useLoadOnFocus } from '.';
import { SignInMissingError, noteSignIn } from '../errors';
import { Either, RemoteData } from '../result';
import { ReactNavigationHelper } from '../utils';

const Stack = createNativeStackNavigator();
const Over = () => null;
const { navigate, back, navigationRef } = ReactNavigationHelper;

type Service = () => Promise<Either<Error, string>>;

const readers = {
  'a field': (service: Service) => {
    const field = new RemoteField<string>();
    const useData = () => {
      // After a new sign-in, the old failure counts as missing. So `reload` doesn't keep it, but
      // shows the load and writes its outcome, even another failure.
      useLoadOnFocus(field.data, () => field.reload(service));
      return field.data;
    };
    return { useData, clear: () => field.reset() };
  },
  'a data store': (service: Service) => {
    // Without a query, there is a single entry, under the key "noArgs".
    const dataStore = new DataStore<void, string>(service);
    const useData = () => useFocusDataStore(dataStore, (value) => value)[0];
    return { useData, clear: () => dataStore.clear() };
  },
};

test.each(Object.entries(readers))(
  'after a sign-in was given up, a screen loads %s again only once the customer has signed in',
  async (_, read) => {
    const service = jest.fn<ReturnType<Service>, []>(async () =>
      Either.left(new SignInMissingError(new Error())),
    );
    const { useData } = read(service);
    const seen: RemoteData<string>[] = [];
    // The page must be an observer, or it wouldn't render again when a load writes its outcome.
    const Page = observer(() => {
      seen.push(useData());
      return null;
    });
    render(
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator>
          <Stack.Screen name="Page" component={Page} />
          <Stack.Screen name="Over" component={Over} />
        </Stack.Navigator>
      </NavigationContainer>,
    );
    await act(async () => {});
    // Covers the page with another screen and uncovers it again. `meanwhile` runs while the page
    // is out of focus. The number of calls includes those of earlier visits.
    const leaveAndReturn = async (meanwhile: () => void) => {
      await act(async () => navigate('Over'));
      meanwhile();
      await act(async () => back());
      return [seen.at(-1)?.tag, service.mock.calls.length];
    };
    // Nobody has signed in since the failure, so the return must not start a second load.
    expect(await leaveAndReturn(() => {})).toEqual(['RemoteFailure', 1]);
    // The load fails again, for example because it needs a higher level. It isn't repeated
    // until the next sign-in.
    expect(await leaveAndReturn(noteSignIn)).toEqual(['RemoteFailure', 2]);

    service.mockResolvedValue(Either.right('A'));
    expect(await leaveAndReturn(noteSignIn)).toEqual(['RemoteSuccess', 3]);
  },
);

test.each(Object.entries(readers))(
  'a screen that clears %s as it comes to the front still gets its data',
  async (_, read) => {
    const { useData, clear } = read(async () => Either.right('A'));
    let shown: RemoteData<string> | undefined;
    const Page = observer(() => {
      shown = useData();
      // The callback has to stay the same between renders. A new one would run again after each
      // render and clear the data that had just arrived.
      useFocusEffect(useCallback(clear, []));
      return null;
    });
    render(
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="Page" component={Page} />
        </Stack.Navigator>
      </NavigationContainer>,
    );
    await act(async () => {});
    // An outcome that arrives after the clearing is dropped if its load began before. In that
    // case, only a later load can bring this success.
    expect(shown).toEqual(RemoteData.success('A'));
  },
);
