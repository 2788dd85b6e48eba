/*
 * Checks the native date picker against a mocked library, so the tests read the options or props
 * that it was given and call its callbacks themselves. For Android these are in the last call of
 * `DateTimePickerAndroid.open`. For an iPhone they are the props of the calendar, and the answer
 * comes from a button of the sheet followed by the modal's `onDismiss`.
 */
import DateTimePicker, { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Modal, Platform } from 'react-native';
import { DatePicker } from './DatePicker';

jest.mock('@react-native-community/datetimepicker', () => ({
  __esModule: true,
  default: jest.fn(() => null),
  DateTimePickerAndroid: { open: jest.fn(), dismiss: jest.fn() },
}));

// This also puts `Platform.OS` back. The tests that don't replace it need the iOS default of React
// Native's Jest setup to get the sheet.
afterEach(() => jest.restoreAllMocks());

/** Presses a button of an iPhone's sheet, and lets the sheet close. */
const press = (button: string) => {
  fireEvent.press(screen.getByText(button));
  act(() => void screen.UNSAFE_getByType(Modal).props.onDismiss());
};

test('on Android, a new date opens another dialog and does not count as cancelled', () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  const open = jest.mocked(DateTimePickerAndroid.open);
  // Imitates a dialog that reports a cancellation when it is dismissed. React cleans up the old
  // effect before it runs the new one, so the last call is still that of the replaced dialog. Its
  // `onDismiss` finds `isAsking` already false and goes no further.
  jest.mocked(DateTimePickerAndroid.dismiss).mockImplementation(async () => {
    open.mock.lastCall?.[0].onDismiss?.();
    return true;
  });
  const [onConfirm, onCancel] = [jest.fn(), jest.fn()];
  const ask = (day: string) => (
    <DatePicker isVisible date={new Date(day)} onConfirm={onConfirm} onCancel={onCancel} />
  );
  const { rerender } = render(ask('2026-03-05'));
  rerender(ask('2026-03-09'));
  expect(onCancel).not.toHaveBeenCalled();
  expect(open.mock.lastCall?.[0].value.toISOString()).toBe('2026-03-09T00:00:00.000Z');

  // The system adds a time of day, which must not count.
  open.mock.lastCall?.[0].onValueChange?.({} as never, new Date('2026-03-10T07:30:00Z'));
  expect(onConfirm).toHaveBeenCalledWith(new Date('2026-03-10'));
});

test('on Android, a customer can choose their date of birth if only the last day is given', () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  const today = new Date('2026-03-05');
  const nothing = () => {};
  render(<DatePicker isVisible date={today} maximumDate={today} onConfirm={nothing} onCancel={nothing} />);
  // Without a first day, the library changes each day before 1970 to 1 January 1970.
  expect(jest.mocked(DateTimePickerAndroid.open).mock.lastCall?.[0]).toMatchObject({
    minimumDate: new Date('1900-01-01'),
    maximumDate: today,
  });
});

test('Android 7, which also offers the day after the last one, gives the last one instead', () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  const onConfirm = jest.fn();
  const last = new Date('2026-03-05');
  render(<DatePicker isVisible date={last} maximumDate={last} onConfirm={onConfirm} onCancel={jest.fn()} />);
  // The picked day goes through `daysOf` once more. 6 March lies after the last day, so `Math.min`
  // brings it back to 5 March.
  const { onValueChange } = jest.mocked(DateTimePickerAndroid.open).mock.lastCall![0];
  onValueChange?.({} as never, new Date('2026-03-06'));
  expect(onConfirm).toHaveBeenCalledWith(last);
});

test('an iPhone ignores a last day before the first one, for which the library would throw an error', () => {
  const onConfirm = jest.fn();
  const first = new Date('2026-03-05');
  render(
    <DatePicker
      isVisible
      date={first}
      minimumDate={first}
      maximumDate={new Date('2026-03-04')}
      onConfirm={onConfirm}
      onCancel={jest.fn()}
    />,
  );
  // 4 March is before 5 March, so `daysOf` drops the last day and keeps the first.
  expect(jest.mocked(DateTimePicker).mock.lastCall?.[0].maximumDate).toBeUndefined();
  press('Confirmer');
  expect(onConfirm).toHaveBeenCalledWith(first);
});

test('an iPhone confirms the day that it shows instead of one that is too early', () => {
  const onConfirm = jest.fn();
  const tomorrow = new Date('2026-03-06');
  render(
    <DatePicker
      isVisible
      date={new Date('2026-03-05')}
      minimumDate={tomorrow}
      onConfirm={onConfirm}
      onCancel={jest.fn()}
    />,
  );
  press('Confirmer');
  // `Math.max` lifts 5 March to the first day, 6 March, before the sheet stores it as chosen.
  // Confirming without touching the calendar therefore gives 6 March.
  expect(onConfirm).toHaveBeenCalledWith(tomorrow);
});

test.each(['Confirmer', 'Annuler'])(
  'an iPhone answers once after "%s", when the sheet has closed, so that a page can show a message',
  (button) => {
    const answer = jest.fn();
    render(<DatePicker isVisible date={new Date('2026-03-05')} onConfirm={answer} onCancel={answer} />);
    fireEvent.press(screen.getByText(button));
    // The press only stores the answer, which hides the sheet. The callback itself waits for
    // `onDismiss`.
    expect(answer).not.toHaveBeenCalled();
    expect(screen.queryByText(button)).toBeNull();
    act(() => void screen.UNSAFE_getByType(Modal).props.onDismiss());
    expect(answer).toHaveBeenCalledTimes(1);
  },
);

test.each([
  ['in Polynésie', -10],
  ['in Martinique', -4],
  ['in Paris', 1],
  ['in Wallis-et-Futuna', 12],
])("gives an iPhone's calendar dates that belong to the same day %s", (_, hoursAhead) => {
  const day = new Date('2026-03-01');
  const onConfirm = jest.fn();
  render(
    <DatePicker
      isVisible
      date={day}
      minimumDate={day}
      maximumDate={day}
      onConfirm={onConfirm}
      onCancel={jest.fn()}
    />,
  );
  // `inDaytime` adds 11 hours, so midnight UTC becomes 11:00 on 1 March. That is 01:00 at ten
  // hours behind and 23:00 at twelve hours ahead, still the same day.
  const { value, minimumDate, maximumDate } = jest.mocked(DateTimePicker).mock.lastCall![0];
  for (const date of [value, minimumDate, maximumDate]) {
    // With the offset added, the UTC text shows the date that a clock there would show.
    const onTheirClock = new Date(date!.getTime() + hoursAhead * 3_600_000);
    expect(onTheirClock.toISOString()).toMatch(/^2026-03-01/);
  }
  press('Confirmer');
  // The 11 hours are only for the calendar. The caller gets midnight UTC.
  expect(onConfirm).toHaveBeenCalledWith(day);
});
