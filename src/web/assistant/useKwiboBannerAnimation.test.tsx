/*
 * Runs the banner's hook in a real stack with two pages, to check that a late scroll event from
 * the first page doesn't bring the banner up over the second. Fake timers control the delays.
 */
import { NavigationContainer, createNavigationContainerRef } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { FlatList } from 'react-native';
import { createRootStore } from '@/app/store/RootStore';
import { followed } from '@/shared/scroll/followed';
import { useScrollAnimation } from '@/shared/scroll/useScrollAnimation';
import { useKwiboBannerAnimation } from './bannerMotion';

// With these answers, the display rules can't be what keeps the banner away.
jest.mock('@/shared/assistant/bannerRules', () => ({
  canDisplayKwiboBanner: () => true,
  isDismissedInThisSession: () => false,
}));

const FollowedList = followed(FlatList);
const Stack = createNativeStackNavigator();
const navigation = createNavigationContainerRef<{ home: undefined; account: undefined }>();

const Home = () => {
  const { scrollHandler, direction } = useScrollAnimation(76);
  useKwiboBannerAnimation(direction);
  return <FollowedList {...scrollHandler} testID="list" data={[]} renderItem={null} />;
};

test('stays away from the next page when an iPhone reports that the list of the home page has stopped', async () => {
  jest.useFakeTimers();
  // The store must exist before the render, because the hook changes this one without getting it
  // as a prop.
  const { kwiboStore } = createRootStore();
  render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator>
        <Stack.Screen name="home" component={Home} />
        <Stack.Screen name="account">{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  // The banner has to appear first, or its absence at the end would prove nothing.
  act(() => jest.advanceTimersByTime(1000));
  expect(kwiboStore.isBottomBannerVisible).toBe(true);

  act(() => navigation.navigate('account'));
  // An iPhone does so for each list that leaves the screen.
  await act(async () => {
    // The home page stays mounted below the new one, but counts as hidden, so a plain query
    // wouldn't find its list.
    fireEvent(screen.getByTestId('list', { includeHiddenElements: true }), 'momentumScrollEnd', {
      nativeEvent: { contentOffset: { x: 0, y: 0 } },
    });
    jest.advanceTimersByTime(1);
  });
  // This is as long as the banner was given to appear on the home page.
  act(() => jest.advanceTimersByTime(1000));
  expect(kwiboStore.isBottomBannerVisible).toBe(false);
});
