/*
 * Checks the carousel, its dots and the row of tiles without a device. Swipes are scroll events
 * fired by hand, and moves asked for by a button or the handle run on fake timers, so each test
 * decides how far a move has got. Most checks compare the full list of reported pages, which also
 * catches a page that is reported twice.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Animated, Dimensions, ScrollView, StyleSheet, Text, type ViewStyle } from 'react-native';
import { Banner } from './Banner';
import { Carousel, type CarouselHandle } from './Carousel';
import { Pagination } from './Pagination';

const { width } = Dimensions.get('window');

const draw = (data: string[], swipeEnabled?: boolean) => {
  const onChangeIndex = jest.fn();
  const carousel = createRef<CarouselHandle>();
  render(
    <Carousel
      ref={carousel}
      data={data}
      swipeEnabled={swipeEnabled}
      onChangeIndex={onChangeIndex}
      renderItem={({ item }) => <Text>{item}</Text>}
    />,
  );
  // This handle dates from the first render, yet still works after later ones, because the pager
  // keeps its current page and running move in refs.
  return { onChangeIndex, carousel: carousel.current! };
};
const pager = () => screen.UNSAFE_getByType(ScrollView);
const swipeTo = (x: number) =>
  fireEvent.scroll(pager(), {
    nativeEvent: { contentOffset: { x, y: 0 }, contentSize: {}, layoutMeasurement: {} },
  });

beforeEach(() => jest.useFakeTimers());

test('a swipe reports its page once, and only that page stays readable', () => {
  const { onChangeIndex } = draw(['un', 'deux', 'trois']);
  // Only an offset less than 1 from a whole page settles. So 10, the half-way point and width - 20
  // report nothing, the first full width reports page 1, and the second finds that page already
  // current.
  for (const x of [10, width / 2, width - 20, width, width]) {
    swipeTo(x);
  }
  expect(onChangeIndex.mock.calls).toEqual([[1]]);
  expect(screen.queryByText('un')).toBeNull();
  expect(screen.getByText('deux')).toBeOnTheScreen();
});

test('a press on the dots turns the page, and leads from the last one to the first', () => {
  const { onChangeIndex } = draw(['un', 'deux']);
  // The second press starts on page 1 of 2 and goes to (1 + 1) % 2 = 0. Each wait of 600 ms
  // outlasts the 500 ms move, whose end reports the page.
  for (let press = 0; press < 2; press++) {
    fireEvent.press(screen.getByRole('button', { name: 'Page suivante' }));
    act(() => jest.advanceTimersByTime(600));
  }
  expect(onChangeIndex.mock.calls).toEqual([[1], [0]]);
});

test('the handle turns pages without a swipe, up to the last one', () => {
  const { onChangeIndex, carousel } = draw(['un', 'deux'], false);
  expect(pager().props.scrollEnabled).toBe(false);
  expect(screen.queryByRole('button')).toBeNull();

  act(() => carousel.next());
  // After 450 ms the move is still running, so nothing is reported. The next 100 ms take it past
  // its 500 ms.
  act(() => jest.advanceTimersByTime(450));
  expect(onChangeIndex).not.toHaveBeenCalled();
  act(() => jest.advanceTimersByTime(100));
  // Page 1 is the last of two, so this asks for page 2, which the pager ignores. The list of
  // reports below shows no trace of it.
  act(() => carousel.next());
  act(() => jest.advanceTimersByTime(600));
  act(() => carousel.scrollTo(0));
  act(() => jest.advanceTimersByTime(600));
  expect(onChangeIndex.mock.calls).toEqual([[1], [0]]);
});

test.each([
  ['a carousel', <Carousel key="" data={['un']} renderItem={() => null} />],
  ['a row of tiles', <Banner key="" items={['un']} itemDimension={100} />],
])('a press on the clock of an iPhone scrolls the page around %s', (_, row) => {
  render(row);
  // If several views ask for it, an iPhone moves none of them.
  expect(pager().props.scrollsToTop).toBe(false);
});

test('shows the last remaining page if the current one is removed', () => {
  const onChangeIndex = jest.fn();
  const carousel = (data: string[]) => (
    <Carousel data={data} onChangeIndex={onChangeIndex} renderItem={({ item }) => <Text>{item}</Text>} />
  );
  const { rerender } = render(carousel(['un', 'deux', 'trois']));
  swipeTo(2 * width);
  rerender(carousel(['un', 'deux']));
  // The pager corrects its page only when the content's size changes, and no layout runs here to
  // cause that. Page 2 is then clamped to 1, the last index of two pages.
  fireEvent(pager(), 'contentSizeChange', 2 * width, 100);
  expect(screen.getByText('deux')).toBeOnTheScreen();
  expect(onChangeIndex.mock.calls).toEqual([[2], [1]]);
});

test('shows no dots for a single page', () => {
  draw(['un']);
  // The dots are hidden from screen readers, so without this option the query would find none even
  // if they were drawn.
  expect(screen.queryAllByTestId('carousel-dot', { includeHiddenElements: true })).toEqual([]);
});

test.each([
  ['on the first page', 0, [1, 0.5, 0.5], [1, 0, 0]],
  ['half-way to the second page', 0.5, [0.75, 0.75, 0.5], [0.5, 0.5, 0]],
])('the dots show that the carousel is %s', (_, page, opacities, rings) => {
  // Half-way is an offset of 200. The first two dots are each half a page from it, which gives an
  // opacity of 0.75 and a ring scale of 0.5. The third is clamped at 0.5 and 0.
  render(
    <Pagination
      items={['un', 'deux', 'trois']}
      pageWidth={400}
      scrollPosition={new Animated.Value(page * 400)}
    />,
  );
  const row = screen.toJSON() as unknown as Drawn;
  // The first child of a dot is its grey ring, whose only transform is the scale.
  const looks = row.children.map((dot) => [
    StyleSheet.flatten(dot.props.style).opacity,
    StyleSheet.flatten(dot.children[0].props.style).transform,
  ]);
  expect(looks).toEqual(opacities.map((opacity, dot) => [opacity, [{ scale: rings[dot] }]]));
});

type Drawn = { props: { style: ViewStyle }; children: Drawn[] };
