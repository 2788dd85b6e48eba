import DateTimePicker, { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { useEffect, useState } from 'react';
import { Platform, Pressable, StyleSheet, Text, View } from 'react-native';
import { SystemWindow } from '../system-window/SystemWindow';
import { useLatest } from '../useLatest';
import { daysOf, startOfDay } from './days';
import type { DatePickerProps } from './types';

/** Date picker of the phone's system. */
export const DatePicker = (props: DatePickerProps) => {
  if (!props.isVisible) {
    return null;
  }
  return Platform.OS === 'android' ? <AndroidDialog {...props} /> : <Sheet {...props} />;
};

/**
 * First day for Android if the caller gives none. With only a last day, its dialog would turn each day before 1970
 * into 1 January 1970.
 */
const EARLIEST = new Date('1900-01-01');

/** Dialog of Android itself, in the phone's language. */
const AndroidDialog = (props: DatePickerProps) => {
  const latest = useLatest(props);
  const { value, minimumDate, maximumDate } = daysOf(props, EARLIEST);
  const [from, to] = [minimumDate?.getTime(), maximumDate?.getTime()];

  useEffect(() => {
    // A dialog that another one replaces also reports that it was cancelled. This must not reach the caller.
    let isAsking = true;
    const answer = (give: () => void) => isAsking && give();
    DateTimePickerAndroid.open({
      mode: 'date',
      value: new Date(value.getTime()),
      minimumDate: from === undefined ? undefined : new Date(from),
      maximumDate: to === undefined ? undefined : new Date(to),
      timeZoneName: 'UTC',
      // Android 7 reads the limits on the phone's own clock, and so can offer one day too many.
      onValueChange: (_event, date) =>
        answer(() => latest.current.onConfirm(daysOf({ ...latest.current, date }, EARLIEST).value)),
      onDismiss: () => answer(() => latest.current.onCancel()),
    });
    return () => {
      isAsking = false;
      void DateTimePickerAndroid.dismiss('date');
    };
    // oxlint-disable-next-line react/exhaustive-deps -- a new day or bound opens the dialog again
  }, [value.getTime(), from, to]);
  return null;
};

/** Sheet around an iPhone's calendar, which has no buttons of its own. */
const Sheet = (props: DatePickerProps) => {
  const { value, minimumDate, maximumDate } = daysOf(props);
  const [chosen, setChosen] = useState(value);
  // The caller gets its answer once the sheet has closed. If a page of the bank showed a message of its own before,
  // an iPhone would close that instead of the sheet, and the application would no longer react.
  const [answer, setAnswer] = useState<() => void>();
  const close = (give: () => void) => setAnswer((first) => first ?? give);
  const cancel = () => close(props.onCancel);
  return (
    <SystemWindow
      transparent
      animationType="fade"
      visible={!answer}
      onDismiss={answer}
      onRequestClose={cancel}
    >
      <View style={styles.backdrop}>
        <View style={styles.sheet} accessibilityViewIsModal>
          {props.header}
          <DateTimePicker
            mode="date"
            display="inline"
            locale="fr-FR"
            timeZoneName="UTC"
            themeVariant="light"
            value={inDaytime(chosen)}
            minimumDate={minimumDate && inDaytime(minimumDate)}
            maximumDate={maximumDate && inDaytime(maximumDate)}
            onValueChange={(_event, date) => setChosen(startOfDay(date))}
            style={styles.calendar}
          />
          <SheetButton label="Confirmer" onPress={() => close(() => props.onConfirm(chosen))} />
          <SheetButton label="Annuler" onPress={cancel} />
        </View>
      </View>
    </SystemWindow>
  );
};

/**
 * Returns a time that belongs to the same day on all French clocks, from Polynésie to Wallis-et-Futuna. The
 * calendar first reads its dates on the phone's own clock. If the first possible day is then in the month before,
 * the application can crash.
 */
const inDaytime = (day: Date): Date => new Date(day.getTime() + 11 * 3_600_000);

const SheetButton = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <Pressable accessibilityRole="button" onPress={onPress} style={styles.button}>
    <Text style={styles.label}>{label}</Text>
  </Pressable>
);

const styles = StyleSheet.create({
  backdrop: { flex: 1, justifyContent: 'flex-end', padding: 12, backgroundColor: 'rgba(0, 0, 0, 0.4)' },
  sheet: { padding: 12, borderRadius: 14, backgroundColor: '#fff' },
  // The calendar has a width of its own, and an iPad's sheet is wider.
  calendar: { alignSelf: 'center' },
  button: { minHeight: 48, alignItems: 'center', justifyContent: 'center' },
  label: { color: '#0a5bc4', fontSize: 18 },
});
