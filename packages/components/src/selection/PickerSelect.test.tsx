/*
 * Checks `PickerSelect` together with the real `PickerControl` under it, from the press on the
 * field to the value that `onValueChange` receives. `draw` renders a field named "Pays", and
 * `offered` reads the rows of the open list. The list works with row numbers, so a test fires a
 * row number and expects the value of an item.
 */
import { Picker } from '@react-native-picker/picker';
import { NavigationContainer, createNavigationContainerRef } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { PickerSelect, type PickerSelectProps } from './PickerSelect';

// Tests run as on an iPhone, where the library has no Android field.
jest.mock('@react-native-picker/picker/dist/commonjs/PickerAndroid', () =>
  jest.requireActual('@react-native-picker/picker/dist/commonjs/PickerAndroid.android'),
);

const items = [
  { label: 'France', value: 'FR' },
  { label: 'Belgique', value: 'BE' },
];

/**
 * `props` are spread last, so they replace the defaults. The field is found by the exact name
 * "Pays", which is why the tests for Android and for a required field render by themselves.
 */
const draw = (props: Partial<PickerSelectProps<string>>) => {
  const onValueChange = jest.fn();
  render(<PickerSelect label="Pays" items={items} onValueChange={onValueChange} {...props} />);
  return { onValueChange, field: screen.getByRole('button', { name: 'Pays' }) };
};
/**
 * Throws if there is no list, so calling it also proves that the field is open.
 */
const offered = () => {
  const rows: { props: { label: string } }[] = screen.UNSAFE_getByType(Picker).props.children;
  return rows.map(({ props }) => props.label);
};

// Also puts back `Platform.OS` after the Android test, so that later tests run as on an iPhone
// again.
afterEach(() => jest.restoreAllMocks());

test('the field shows the choice and opens the list', () => {
  const { onValueChange, field } = draw({ value: 'BE' });
  expect(field).toHaveAccessibilityValue({ text: 'Belgique' });
  fireEvent.press(field);
  expect(offered()).toEqual(['France', 'Belgique']);

  // Row 1 is chosen, so row 0 is a change and yields the first item, 'FR'. Firing row 1 again
  // would report nothing.
  fireEvent(screen.UNSAFE_getByType(Picker), 'valueChange', 0, 0);
  expect(onValueChange.mock.calls).toEqual([['FR']]);
});

test('TalkBack reaches the field on Android, and says its name and the choice', () => {
  // Has to come before the render, because `PickerControl` reads the platform while it renders.
  jest.replaceProperty(Platform, 'OS', 'android');
  render(<PickerSelect label="Pays" items={items} value="BE" onValueChange={() => {}} />);
  expect(screen.getByLabelText('Pays : Belgique')).toBeVisible();
});

test('the name of a required field says so', () => {
  render(<PickerSelect label="Pays" required items={items} onValueChange={() => {}} />);
  expect(screen.getByRole('button', { name: 'Pays, Obligatoire' })).toBeOnTheScreen();
});

test('opening the wheel without a choice chooses the first item', () => {
  const { onValueChange, field } = draw({});
  fireEvent.press(field);
  // The rows are an empty one, France and Belgique. The press asks for row 1, the first real
  // choice, and minus the empty row that is item 0, 'FR'.
  expect(onValueChange.mock.calls).toEqual([['FR']]);
});

test('a placeholder is the first row and counts as no choice', () => {
  const { onValueChange, field } = draw({ placeholder: { label: 'Choisissez', value: '' } });
  expect(field).toHaveAccessibilityValue({ text: 'Choisissez' });
  fireEvent.press(field);
  expect(offered()).toEqual(['Choisissez', 'France', 'Belgique']);
  // The placeholder's row is a choice like the others, so opening the wheel has nothing to choose.
  expect(onValueChange).not.toHaveBeenCalled();
});

test('a disabled field stays closed and still shows its error', () => {
  const { field } = draw({ value: 'FR', disabled: true, errorMessage: 'Pays refusé' });
  fireEvent.press(field);
  expect(screen.UNSAFE_queryAllByType(Picker)).toEqual([]);
  expect(screen.getByText('Pays refusé')).toBeOnTheScreen();
});

test('the wheel of an iPhone closes if a notification opens another screen, which it would cover', () => {
  const Stack = createNativeStackNavigator();
  const navigation = createNavigationContainerRef<Record<string, undefined>>();
  render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator>
        <Stack.Screen name="Form">
          {() => <PickerSelect label="Pays" items={items} value="FR" onValueChange={() => {}} />}
        </Stack.Screen>
        <Stack.Screen name="Approval">{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  fireEvent.press(screen.getByRole('button', { name: 'Pays' }));
  expect(screen.UNSAFE_getByType(Picker)).toBeTruthy();
  act(() => navigation.navigate('Approval'));
  // The stack keeps the first screen mounted under the second, so the wheel doesn't vanish by
  // unmounting. It has to be closed.
  expect(screen.UNSAFE_queryAllByType(Picker)).toEqual([]);
});
