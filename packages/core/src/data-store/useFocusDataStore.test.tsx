/*
 * Renders `useFocusDataStore` inside a real stack navigator, to check when a screen loads, what it
 * shows and what `refresh` clears. `showScreen` mounts a page that records the result of each
 * render, and the tests then cover it with the screen "Over" or uncover it through
 * `navigationRef`. Each step is wrapped in an asynchronous `act`, so that focus effects, requests
 * and renders have settled before the next expectation.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { observer } from 'mobx-react-lite';
import { DataStore, useFocusDataStore } from '.';
import { Either, RemoteData } from '../result';
import { ReactNavigationHelper } from '../utils';

const Stack = createNativeStackNavigator();
const Over = () => null;
const { navigate, back, navigationRef } = ReactNavigationHelper;

type Seen = { data: RemoteData<{ name: string }>; refresh: () => void };

/** Shows a screen that reads the store. The test can open the screen "Over" on top of it. */
const showScreen = async (dataStore: DataStore<{ id: number }, string>, isEnabled = true) => {
  // Gets an entry for each render, not for each change, so equal states can follow one another.
  const seen: Seen[] = [];
  const Page = observer(() => {
    const [data, refresh] = useFocusDataStore(dataStore, (name) => ({ name }), { id: 1 }, isEnabled);
    seen.push({ data, refresh });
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
  // Lets the focus effect and the first load finish before the test goes on.
  await act(async () => {});
  // `latest` is a function because later renders append to the list. A value taken here would go
  // stale.
  return { seen, latest: () => seen.at(-1) as Seen };
};

test('a screen loads missing data when it is in front, and a covered one when the customer returns to it', async () => {
  const service = jest.fn(async () => Either.right('A'));
  const { seen, latest } = await showScreen(new DataStore(service));
  // A `Set` drops the repeated tags and keeps the order in which they first appeared.
  expect([...new Set(seen.map(({ data }) => data.tag))]).toEqual([
    'RemoteInitial',
    'RemotePending',
    'RemoteSuccess',
  ]);

  await act(async () => navigate('Over'));
  const { data } = latest();
  expect(data).toEqual(RemoteData.success({ name: 'A' }));
  await act(async () => latest().refresh());
  // The covered page sees that its entry is gone, but must not load: the service still has one
  // call. The second follows on the return.
  expect([latest().data.tag, service.mock.calls.length]).toEqual(['RemoteInitial', 1]);

  await act(async () => back());
  expect([latest().data, service.mock.calls.length]).toEqual([data, 2]);
});

test('the mapped value stays the same object as long as the result does', async () => {
  const dataStore = new DataStore<{ id: number }, string>(async () => Either.right('A'));
  const { latest } = await showScreen(dataStore);
  const { data } = latest();
  await act(async () => navigate('Over'));
  await act(async () => void dataStore.getData({ id: 2 }));
  await act(async () => back());
  // `select` builds a new object each time it runs. The identity therefore shows that neither the
  // focus change nor an entry for another query made it run again.
  expect(latest().data).toBe(data);
});

test('`refresh` clears the result that it came with, even if the screen now shows another one', async () => {
  const dataStore = new DataStore<{ id: number }, string>(async ({ id }) => Either.right(`month ${id}`));
  let refreshFirst = () => {};
  const Page = observer(({ id }: { id: number }) => {
    const [, refresh] = useFocusDataStore(dataStore, (month) => month, { id });
    // Keeps the function from the renders with query 1. Those with query 2 must not overwrite it.
    if (id === 1) {
      refreshFirst = refresh;
    }
    return null;
  });
  const page = (id: number) => (
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="Page">{() => <Page id={id} />}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>
  );
  const { rerender } = render(page(1));
  await act(async () => {});
  rerender(page(2));
  await act(async () => refreshFirst());
  expect([dataStore.hasData({ id: 1 }), dataStore.hasData({ id: 2 })]).toEqual([false, true]);
});

test('a disabled reader returns nothing and loads nothing', async () => {
  const service = jest.fn(async () => Either.right('A'));
  const dataStore = new DataStore<{ id: number }, string>(service);
  const { latest } = await showScreen(dataStore, false);
  expect(service).not.toHaveBeenCalled();
  // Fills the entry through the store itself. The disabled page must still show the initial state,
  // although a result now exists.
  await act(async () => void dataStore.getData({ id: 1 }));
  expect(latest().data.tag).toBe('RemoteInitial');
});
