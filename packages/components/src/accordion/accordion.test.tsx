/*
 * Tests both kinds of section through what a screen reader finds: the button, its name and whether
 * it is expanded. The animated section must also reach the right height, which depends on a layout
 * event and on time, so the tests send the first by hand and run on fake timers.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Platform, Text } from 'react-native';
import { getAnimatedStyle } from 'react-native-reanimated';
import { Accordion } from './Accordion';
import { AnimatedAccordion } from './AnimatedAccordion';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * Lets 3 seconds pass on the fake clock, enough for the spring to come to rest, so that the styles
 * read afterwards are final.
 */
const settle = () => act(() => jest.advanceTimersByTime(3000));

test('a section opens and closes on a press or if its `isOpen` changes', () => {
  const onPressTitle = jest.fn();
  const draw = (isOpen: boolean) => (
    <Accordion title="Assurances" isOpen={isOpen} onPressTitle={onPressTitle}>
      <Text>Votre voyage est couvert</Text>
    </Accordion>
  );
  const { rerender } = render(draw(false));
  const title = () => screen.getByRole('button', { name: 'Développer la section Assurances' });
  expect(screen.queryByText('Votre voyage est couvert')).toBeNull();

  fireEvent.press(title());
  expect(title()).toBeExpanded();
  expect(screen.getByText('Votre voyage est couvert')).toBeOnTheScreen();
  expect(onPressTitle).toHaveBeenCalledWith();

  fireEvent.press(title());
  expect(title()).toBeCollapsed();
  // The presses left the wanted value at false, so this is its first change, and it opens the
  // section again. Drawing with false once more would change nothing.
  rerender(draw(true));
  expect(title()).toBeExpanded();
});

test('an animated section is as high as its content, even after the content grows', () => {
  const onPress = jest.fn();
  render(
    <AnimatedAccordion title="Documents" isOpen onPress={onPress}>
      <Text testID="content">Mes relevés</Text>
    </AnimatedAccordion>,
  );
  // The closed body is hidden from screen readers, and without `includeHiddenElements` the last
  // check wouldn't find it.
  const bodyLook = () =>
    getAnimatedStyle(screen.getByTestId('accordion-body', { includeHiddenElements: true }));
  // Nothing is laid out in a test. The event starts at the text and goes up to the nearest parent
  // with `onLayout`, which passes the height on to `useUnfolding`.
  const measure = (height: number) => {
    fireEvent(screen.getByTestId('content'), 'layout', { nativeEvent: { layout: { height } } });
    settle();
  };
  measure(120);
  expect(bodyLook()).toMatchObject({ height: 120, opacity: 1 });
  measure(200);
  expect(bodyLook()).toMatchObject({ height: 200, opacity: 1 });

  fireEvent.press(screen.getByRole('button', { name: 'Réduire la section Documents' }));
  settle();
  expect(onPress).toHaveBeenCalledWith(false);
  expect(screen.getByRole('button', { name: 'Déplier la section Documents' })).toBeCollapsed();
  // The text is still mounted, but the query skips hidden elements.
  expect(screen.queryByText('Mes relevés')).toBeNull();
  expect(bodyLook()).toMatchObject({ height: 0, opacity: 0 });
});

test.each(Object.entries({ Accordion, AnimatedAccordion }))(
  'TalkBack can open and close an %s by its actions',
  (_name, Section) => {
    // Comes before the render, because `foldingActions` reads the platform while the section is
    // drawn and returns no actions outside Android.
    jest.replaceProperty(Platform, 'OS', 'android');
    render(<Section title="Documents" />);
    const title = () => screen.getByRole('button', { name: /la section Documents/ });
    const choose = (name: string) => {
      expect(title().props.accessibilityActions).toEqual([{ name }]);
      fireEvent(title(), 'accessibilityAction', { nativeEvent: { actionName: name } });
    };
    choose('expand');
    expect(title()).toBeExpanded();
    choose('collapse');
    expect(title()).toBeCollapsed();
  },
);
