/*
 * Checks the screen hooks and the single run in rendered components. `showScreen` puts a page that
 * renders nothing on a real navigation stack, next to an empty second screen. The page calls the
 * hook and hands its result to variables of the test, which are renewed at each render. `navigate`
 * and `back` reach the stack through the shared `navigationRef`, so they work only after
 * `showScreen`.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, renderHook } from '@testing-library/react-native';
import { screenshots } from '@zq/platform';
import { Deferred } from './Deferred';
import { ReactNavigationHelper } from './ReactNavigationHelper';
import { useAnswerOnFocus, useFocusTimeout } from './screenHooks';
import { ScreenshotStore } from './ScreenshotStore';
import { useAllowScreenshot } from './useAllowScreenshot';
import { useSingleRun } from './useSingleRun';

const Stack = createNativeStackNavigator();
const Next = () => null;
const { navigate, back, navigationRef } = ReactNavigationHelper;

const showScreen = (Page: () => null) =>
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name="Page" component={Page} />
        <Stack.Screen name="Next" component={Next} />
      </Stack.Navigator>
    </NavigationContainer>,
  );

test('screenshots are forbidden only while the page that forbids them is shown', () => {
  const [allow, block] = [jest.spyOn(screenshots, 'allow'), jest.spyOn(screenshots, 'block')];
  const store = new ScreenshotStore();
  const { setStatus } = store;
  showScreen(() => {
    useAllowScreenshot(store);
    return null;
  });
  act(() => setStatus({ isAllowed: false }));
  store.resume();
  // Both the status and `resume` have blocked, which makes two calls. Nothing has allowed
  // screenshots yet.
  expect([store.isAllowed, block.mock.calls.length, allow.mock.calls.length]).toEqual([false, 2, 0]);

  // The page stays mounted beneath the next screen, so it's the blur event that lifts the ban, not
  // the end of the component.
  act(() => navigate('Next'));
  expect([store.isAllowed, allow.mock.calls.length]).toEqual([true, 1]);
});

test('the time on a screen is counted from its last focus', () => {
  jest.useFakeTimers();
  let hasExpired = () => false;
  let restart = () => {};
  showScreen(() => {
    [hasExpired, restart] = useFocusTimeout(300_000);
    return null;
  });
  // The limit itself counts as expired: 299,999 ms are too few, and one more makes 300,000.
  jest.advanceTimersByTime(299_999);
  expect(hasExpired()).toBe(false);
  jest.advanceTimersByTime(1);
  expect(hasExpired()).toBe(true);

  restart();
  expect(hasExpired()).toBe(false);
  // The time is up again here. Only the new focus after `back` sets the count to zero.
  jest.advanceTimersByTime(300_000);
  act(() => navigate('Next'));
  act(() => back());
  expect(hasExpired()).toBe(false);
  jest.useRealTimers();
});

test('a question is asked at each visit, and an answer after the visit is ignored', async () => {
  const answers: Deferred<string>[] = [];
  let shown = '';
  const ask = () => {
    const answer = new Deferred<string>();
    answers.push(answer);
    return answer.promise;
  };
  showScreen(() => {
    shown = useAnswerOnFocus(ask, 'unknown');
    return null;
  });
  expect(shown).toBe('unknown');
  await act(async () => answers[0].resolve('first'));
  expect(shown).toBe('first');

  act(() => navigate('Next'));
  act(() => back());
  // Leaves the second visit while its question is still open, so its answer comes too late to be
  // shown. The return below asks a third time.
  act(() => navigate('Next'));
  await act(async () => answers[1].resolve('late'));
  act(() => back());
  expect(shown).toBe('first');
  await act(async () => answers[2].resolve('newest'));
  expect([shown, answers.length]).toEqual(['newest', 3]);
});

test('a press does nothing while the work runs, and works again after it, even if it failed', async () => {
  const answer = new Deferred<boolean>();
  const work = jest.fn(async () => {
    if (await answer.promise) {
      throw new Error('lost');
    }
  });
  const { result } = renderHook(() => useSingleRun(work));
  const press = () => result.current[0]();
  const count = () => [work.mock.calls.length, result.current[1]];

  // Carries the promise out of `act`. Waiting for it inside would never end, because `answer` is
  // resolved only further down.
  let first = Promise.resolve();
  await act(async () => {
    first = press();
    // Comes before the screen has rendered again, so the ref has to stop it, not the state.
    await press();
  });
  expect(count()).toEqual([1, true]);
  answer.resolve(true);
  await act(async () => expect(first).rejects.toThrow('lost'));
  expect(count()).toEqual([1, false]);
  // `answer` is already resolved, so this second run fails at once. It shows that a failure has
  // freed the button.
  await act(async () => expect(press()).rejects.toThrow('lost'));
  expect(count()).toEqual([2, false]);
});
