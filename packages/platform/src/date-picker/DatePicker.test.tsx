import { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { DatePicker } from './DatePicker';

jest.mock('@react-native-community/datetimepicker', () => ({
  __esModule: true,
  default: () => null,
  DateTimePickerAndroid: { open: jest.fn(), dismiss: jest.fn() },
}));

afterEach(() => jest.restoreAllMocks());

test('on Android, a new date opens another dialog and does not count as cancelled', () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  const open = jest.mocked(DateTimePickerAndroid.open);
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
  fireEvent.press(screen.getByText('Confirmer'));
  expect(onConfirm).toHaveBeenCalledWith(tomorrow);
});
