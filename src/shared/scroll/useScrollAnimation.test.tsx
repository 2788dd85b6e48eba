/*
 * Drives `useScrollAnimation` with the events of a list and reads back how far the header is
 * hidden and which direction is shown. `move` sends one event, and the fake clock finishes the
 * animations. Without a `ScrollYProvider`, all tests share the context's default `ScrollY`, which
 * returns to 0 when the list of the previous test is unmounted.
 */
import { NavigationContainer, createNavigationContainerRef } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { FlatList, Text } from 'react-native';
import { followed } from './followed';
import { useScrollY } from './ScrollYContext';
import { useScrollAnimation } from './useScrollAnimation';

const HEIGHT = 76;
const FollowedList = followed(FlatList);
const Stack = createNativeStackNavigator();

/**
 * `Screen` replaces both functions when it renders, so that tests can reach its values from
 * outside.
 */
let hidden = () => -1;
let fail = () => {};

/** Screen whose list disappears after a failure. */
const Screen = () => {
  const [hasFailed, setHasFailed] = useState(false);
  const { translationY } = useScrollY();
  hidden = () => translationY.get();
  fail = () => setHasFailed(true);
  // The list goes while its screen keeps the focus, so only the unmounting can reset the header.
  return hasFailed ? null : <List />;
};

const List = () => {
  const { scrollHandler, direction } = useScrollAnimation(HEIGHT);
  return (
    <FollowedList
      {...scrollHandler}
      testID="list"
      data={[]}
      renderItem={null}
      ListHeaderComponent={<Text>{direction}</Text>}
    />
  );
};

const move = (event: string, y: number) =>
  act(async () => {
    fireEvent(screen.getByTestId('list'), event, {
      nativeEvent: { contentOffset: { x: 0, y }, contentSize: {}, layoutMeasurement: {} },
    });
    // The direction reaches the JavaScript thread a moment later.
    jest.advanceTimersByTime(1);
  });

const navigation = createNavigationContainerRef<{ list: undefined; message: undefined }>();

// The clock is replaced before the list is rendered, so that its timers obey the tests.
beforeEach(() => {
  jest.useFakeTimers();
  render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator>
        <Stack.Screen name="list" component={Screen} />
        <Stack.Screen name="message">{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
});

test('the header follows the finger but not the momentum, then is shown or hidden completely', async () => {
  await move('scrollBeginDrag', 0);
  await move('scroll', 30);
  expect(hidden()).toBe(30);
  expect(screen.getByText('down')).toBeOnTheScreen();

  // At 120 the header is hidden by its full 76. The 20 points back to 100 leave 56 and count as
  // up.
  await move('scroll', 120);
  await move('scroll', 100);
  expect(hidden()).toBe(56);
  expect(screen.getByText('up')).toBeOnTheScreen();

  // Letting go at 100, beyond the height of 76, makes the header glide from 56 to 76. The scroll
  // event at 60 is ignored.
  await move('scrollEndDrag', 100);
  await move('scroll', 60);
  act(() => jest.advanceTimersByTime(1000));
  expect(hidden()).toBe(HEIGHT);
  // An offset of 60 is less than 76 - 10, so the header must be shown, although it was hidden
  // completely.
  await move('momentumScrollEnd', 60);
  act(() => jest.advanceTimersByTime(1000));
  expect(hidden()).toBe(0);
});

test.each([
  // An iPhone reports neither a gesture nor its end.
  ['the clock of an iPhone', 'scrollToTop'],
  ['the tab of the list', 'momentumScrollEnd'],
])('shows the header again after a press on %s, which returns to the top', async (_, lastEvent) => {
  await move('scrollBeginDrag', 0);
  await move('scroll', 120);
  await move('scrollEndDrag', 120);
  // No drag precedes this event, so it moves nothing. Only the last event brings the header back.
  await move('scroll', 0);
  expect(hidden()).toBe(HEIGHT);
  await move(lastEvent, 0);
  act(() => jest.advanceTimersByTime(1000));
  expect(hidden()).toBe(0);
  expect(screen.getByText('up')).toBeOnTheScreen();

  // The new way down is reported only because the return to the top has also set the stored
  // direction to up. If that were still down, the text would stay at "up".
  await move('scrollBeginDrag', 0);
  await move('scroll', 120);
  expect(screen.getByText('down')).toBeOnTheScreen();
});

test.each([
  ['another screen opens', () => navigation.navigate('message')],
  ['the list fails', () => fail()],
])('shows the whole header again if %s', async (_, leave) => {
  await move('scrollBeginDrag', 0);
  await move('scroll', 120);
  expect(hidden()).toBe(HEIGHT);
  act(leave);
  // The clock isn't advanced here: the reset happens at once, without an animation.
  expect(hidden()).toBe(0);
});
