/*
 * Tests the search field and the amount field through what a user or a screen reader finds: roles,
 * names, labels and values. The search tests share `draw`, which records the callbacks in one
 * list, so that a test can check their order as well as their arguments.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { AmountInput } from './AmountInput';
import { SearchInput, type SearchInputProps } from './SearchInput';

// Android is the default here, because the TalkBack test needs the label that is linked by its ID.
// The mock is restored after each test, so a test may choose another platform.
beforeEach(() => {
  jest.replaceProperty(Platform, 'OS', 'android');
});
afterEach(() => jest.restoreAllMocks());

/**
 * Returns the log that the callbacks fill: a typed text goes in as it is, and clearing adds
 * 'cleared'. `props` comes last, so a test can replace any default.
 */
const draw = (props: SearchInputProps) => {
  const calls: unknown[] = [];
  render(
    <SearchInput
      placeHolder="Rechercher"
      onChangeText={(text) => calls.push(text)}
      onClearValue={() => calls.push('cleared')}
      {...props}
    />,
  );
  return calls;
};
/**
 * Both helpers query again at each call, so they show the state after the latest event. Neither
 * throws when nothing is found.
 */
const eraser = () => screen.queryByRole('button', { name: 'Effacer' });
const icons = () => screen.UNSAFE_queryAllByProps({ name: 'ico_loupe_recherche' }).length;

test('typing replaces the icon with a button that clears the field', () => {
  const calls = draw({ innerIconSource: 'ico_loupe_recherche' });
  expect([icons(), eraser()]).toEqual([1, null]);

  fireEvent.changeText(screen.getByLabelText('Rechercher'), 'L');
  expect(icons()).toBe(0);
  fireEvent.press(eraser()!);
  // Clearing reports the empty text first and only then calls `onClearValue`.
  expect(calls).toEqual(['L', '', 'cleared']);
  expect([icons(), eraser()]).toEqual([1, null]);
  expect(screen.getByLabelText('Rechercher').props.value).toBe('');
});

test('a text that comes from the screen can be cleared, too', () => {
  const calls = draw({ innerIconSource: 'ico_loupe_recherche', isEraseVisible: true, value: 'Loyer' });
  expect(icons()).toBe(0);
  fireEvent.press(eraser()!);
  expect(calls).toEqual(['', 'cleared']);
});

test('searches for the digits that an Arabic or Persian keyboard types', () => {
  const calls = draw({});
  // The first pair of digits is Arabic, the second Persian. Both become 0-9, while letters and the
  // space stay.
  fireEvent.changeText(screen.getByLabelText('Rechercher'), 'FR٧٦ ۱۲');
  expect(calls).toEqual(['FR76 12']);
  expect(screen.getByLabelText('Rechercher').props.value).toBe('FR76 12');
});

test('TalkBack finds the name of a field that has a text', () => {
  draw({ value: 'Loyer' });
  const { accessibilityLabelledBy } = screen.getByDisplayValue('Loyer').props;
  expect(screen.getByText('Rechercher').props.nativeID).toBe(accessibilityLabelledBy);
});

test('a search field that opens another screen is a button', () => {
  const onTouchEnd = jest.fn();
  draw({ hasLinkRole: true, onTouchEnd });
  fireEvent.press(screen.getByRole('button', { name: 'Rechercher' }));
  expect(onTouchEnd).toHaveBeenCalledTimes(1);
  expect(screen.queryByPlaceholderText('Rechercher')).toBeNull();
});

test('an amount is typed between its two labels', () => {
  // On Android, the first label is there twice: once for TalkBack.
  jest.replaceProperty(Platform, 'OS', 'ios');
  render(<AmountInput />);
  expect(screen.getByText('Min :')).toBeOnTheScreen();
  // The default normalizer trims the text, which would remove the leading no-break space that this
  // line checks.
  expect(screen.getByText('\u00A0EUR', { normalizer: (text) => text })).toBeOnTheScreen();
  expect(screen.getByPlaceholderText('ex : 300').props.keyboardType).toBe('decimal-pad');
});
