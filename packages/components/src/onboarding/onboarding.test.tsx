/*
 * Tests the tour through its buttons: `draw` renders it with callbacks that write to one shared
 * log, and `press` presses a button by its name and lets the turn finish. Since views, clicks and
 * navigation land in the same log, its order shows which came first. The last tests set the
 * window's height before they draw, because the position of the dots depends on it.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import LottieView from 'lottie-react-native';
import { AccessibilityInfo, Dimensions, StyleSheet, type ViewProps, type ViewStyle } from 'react-native';
import type { ReactTestInstance } from 'react-test-renderer';
import { Onboarding, type OnboardingProps } from './Onboarding';
import type { Slide } from './types';

/**
 * The button has no `onPress`, so a press turns to the next slide. A field in `more` replaces the
 * default one whole, such as the list of buttons.
 */
const slide = (id: number, more: Partial<Slide> = {}): Slide => ({
  id,
  texts: { title: `Titre ${id}` },
  buttons: [{ id: 1, text: `Suivant ${id}`, clickName: `Next${id}` }],
  analyticScreenName: `Page${id}`,
  ...more,
});

const draw = (slides: Slide[], props: Partial<OnboardingProps> = {}) => {
  const log: unknown[][] = [];
  render(
    <Onboarding
      onboardingConfig={slides}
      navigate={(...route) => log.push(['navigate', ...route])}
      onTrackScreen={(...view) => log.push(['view', ...view])}
      onTrackClick={(...click) => log.push(['click', ...click])}
      {...props}
    />,
  );
  // Tests keep this array, and later presses still add to it.
  return log;
};
const press = (name: string) => {
  fireEvent.press(screen.getByRole('button', { name }));
  // Gives the carousel time to turn, and passes the frame after which the tour marks the new slide
  // active.
  act(() => jest.advanceTimersByTime(600));
};

beforeEach(() => jest.useFakeTimers());

test('reports each slide when it appears, with its own parameters', () => {
  const tour = { vertical_tour_page: 'virements' };
  const log = draw([slide(1, { isActive: true }), slide(2, { paramsAnalytic: tour }), slide(3)]);
  expect(log).toEqual([['view', 'Page1']]);

  press('Suivant 1');
  press('Suivant 2');
  // No slide follows, so this adds a click but no view.
  press('Suivant 3');
  expect(log.slice(1)).toEqual([
    ['click', 'Next1', 'Page1'],
    ['view', 'Page2', tour],
    ['click', 'Next2', 'Page2', tour],
    ['view', 'Page3'],
    ['click', 'Next3', 'Page3'],
  ]);
});

test('moves the focus of a screen reader to the next slide, in a view that iPhones keep', () => {
  const giveFocus = jest.spyOn(AccessibilityInfo, 'sendAccessibilityEvent');
  draw([slide(1, { isActive: true }), slide(2)]);
  press('Suivant 1');
  const [[view]] = giveFocus.mock.calls as unknown as [{ props: ViewProps }][];
  expect(view.props.collapsable).toBe(false);
});

test('plays only the animation of the current slide', () => {
  const source = { v: '5.7.0', fr: 30, ip: 0, op: 60, w: 10, h: 10, layers: [] };
  const playing = new Set<number>();
  // Tells the two animations apart, which differ only in `op`: 60 and 90.
  const lastFrame = ({ props }: LottieView) => (props.source as { op: number }).op;
  // An ordinary function, because an arrow function wouldn't get the `LottieView` as `this`.
  jest.spyOn(LottieView.prototype, 'play').mockImplementation(function play(this: LottieView) {
    playing.add(lastFrame(this));
  });
  jest.spyOn(LottieView.prototype, 'reset').mockImplementation(function reset(this: LottieView) {
    playing.delete(lastFrame(this));
  });

  draw([slide(1, { isActive: true, source }), slide(2, { source: { ...source, op: 90 } })]);
  expect([...playing]).toEqual([60]);
  press('Suivant 1');
  expect([...playing]).toEqual([90]);
});

test('a button acts before its click is reported, the skip link afterwards', () => {
  const log = draw([
    slide(1, {
      buttons: [
        { id: 1, text: 'Activer', clickName: 'Enable', onPress: ({ navigate }) => navigate('Permission') },
        { id: 2, text: 'Plus tard', asLink: true },
      ],
      passButton: { clickName: 'Skip', activePassButton: ({ navigate }) => navigate('Home') },
    }),
    slide(2, { passButton: { clickName: 'Skip' } }),
  ]);
  // This button only navigates, so slide 1 stays, and the skip link is reported for Page1, too.
  press('Activer');
  press('Passer');
  expect(log).toEqual([
    ['navigate', 'Permission'],
    ['click', 'Enable', 'Page1'],
    ['click', 'Skip', 'Page1'],
    ['navigate', 'Home'],
  ]);
  press('Plus tard');
  expect(log.slice(4)).toEqual([['view', 'Page2']]);
  expect(screen.queryByRole('button', { name: 'Passer' })).toBeNull();
});

/** Returns this value of the style of the nearest view around an element that has one. */
const styleAround = (element: ReactTestInstance | null, key: keyof ViewStyle): unknown =>
  element && (StyleSheet.flatten<ViewStyle>(element.props.style)?.[key] ?? styleAround(element.parent, key));

// The texts take the larger of the dots' position + 50 and the height / 2.4: at 667, 278 rather
// than 250, and in the first row at 668, 350 rather than 278. A window of 667 counts as small, so
// the requested 300 is ignored.
test.each([
  [667, 300, 200, 278],
  [668, 300, 300, 350],
  [668, undefined, 260, 310],
  [840, undefined, 260, 350],
])('in a window %i high, dots requested at %s are at %i, and the texts take %i', (...sizes) => {
  const [height, dotPosition, bottom, texts] = sizes as [number, number | undefined, number, number];
  const window = { ...Dimensions.get('window'), height };
  act(() => Dimensions.set({ window, screen: window }));
  draw([slide(1), slide(2)], { dotPosition });
  const [dot] = screen.getAllByTestId('carousel-dot', { includeHiddenElements: true });
  expect(styleAround(dot, 'bottom')).toBe(bottom);
  expect(styleAround(screen.getByText('Titre 1'), 'minHeight')).toBeCloseTo(texts, 0);
});

test('shows no dots if the room for them would push a button off a small screen', () => {
  const window = { ...Dimensions.get('window'), height: 568 };
  act(() => Dimensions.set({ window, screen: window }));
  draw([slide(1), slide(2)]);
  const countDots = () => screen.queryAllByTestId('carousel-dot', { includeHiddenElements: true }).length;
  expect(countDots()).toBeGreaterThan(0);
  // The event climbs from the title to the view that measures the texts. 485 + 50 + 66 = 601
  // exceeds 568, so the dots go.
  fireEvent(screen.getByText('Titre 1'), 'layout', { nativeEvent: { layout: { height: 485 } } });
  expect(countDots()).toBe(0);
  // Without dots there is no minimum height, so the search passes the root and returns null.
  expect(styleAround(screen.getByText('Titre 1'), 'minHeight')).toBeNull();
});
