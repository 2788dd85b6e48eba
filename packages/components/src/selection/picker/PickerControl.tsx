/*
 * Shows the chosen row as a field and opens the platform's picker on a phone. Android and iOS get
 * separate components, because on Android the picker is itself the field, while on iOS it is a
 * wheel in a sheet that has to be opened and closed. Both share `ChosenText` for the visible text
 * and `Choices` for the rows. The only state here is whether the sheet is open, as the chosen row
 * comes from the parent.
 */
import { Picker } from '@react-native-picker/picker';
import { SystemWindow } from '@zq/platform';
import { useState } from 'react';
import { Platform, Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Link } from '../../buttons/Link';
import { Touchable } from '../../buttons/Touchable';
import { useLeaving } from '../../page/useLeaving';
import { palette } from '../../theme';
import { Paragraph } from '../../typography/Paragraph';
import { EndRowWrapper } from '../../typography/wrappers';
import type { PickerControlProps } from './types';

export const PickerControl = (props: PickerControlProps) =>
  Platform.OS === 'android' ? <AndroidPicker {...props} /> : <IosPicker {...props} />;

/** The platform's own field lies invisibly over ours, so that a press anywhere opens its dialog. */
const AndroidPicker = ({ isPlain, ...props }: PickerControlProps) => (
  <View>
    {!isPlain && <ChosenText {...props} />}
    <Choices {...props} style={!isPlain && styles.unseen} />
  </View>
);

/** Opens a sheet at the bottom of the screen with the platform's wheel of choices. */
const IosPicker = (props: PickerControlProps) => {
  // `rows` may hold an empty row, for which `isChoice` is false.
  const { rows, chosenRow, onChooseRow, disabled, accessibilityLabel, touchableWrapperProps } = props;
  const [isOpen, setIsOpen] = useState(false);
  const { bottom } = useSafeAreaInsets();

  // If no row is a choice, `findIndex` gives -1, so `onChooseRow` must tolerate a row that doesn't
  // exist.
  const open = () => {
    if (!rows[chosenRow]?.isChoice) {
      // The wheel has no empty row, so opening it chooses the first item.
      onChooseRow(rows.findIndex(({ isChoice }) => isChoice));
    }
    setIsOpen(true);
  };
  const close = () => setIsOpen(false);
  // The sheet lies above all screens, so it has to close when the user is taken to another one.
  useLeaving(isOpen, close);

  // The order of the props matters: `touchableWrapperProps` can replace the name and the value for
  // screen readers, but not `disabled` or `onPress`, which follow it.
  return (
    <>
      <Touchable
        accessibilityLabel={accessibilityLabel}
        accessibilityValue={{ text: rows[chosenRow]?.label }}
        {...touchableWrapperProps}
        disabled={disabled}
        onPress={open}
      >
        <ChosenText {...props} />
      </Touchable>
      <SystemWindow visible={isOpen} transparent animationType="fade" onRequestClose={close}>
        <Pressable accessible={false} style={styles.outside} onPress={close} />
        <View accessibilityViewIsModal style={[styles.sheet, { paddingBottom: bottom }]}>
          <EndRowWrapper marginHorizontal marginVertical={12}>
            <Link kind="semiLink" underlined={false} onPress={close}>
              OK
            </Link>
          </EndRowWrapper>
          <Choices {...props} />
        </View>
      </SystemWindow>
    </>
  );
};

/**
 * Hidden from screen readers, because the element that opens the list already tells the choice.
 */
const ChosenText = ({ rows, chosenRow, color }: Pick<PickerControlProps, 'rows' | 'chosenRow' | 'color'>) => (
  <Paragraph aria-hidden numberOfLines={1} style={[styles.text, { color }]}>
    {rows[chosenRow]?.label}
  </Paragraph>
);

/**
 * The value of each item is its row number, so the picker hands `onChooseRow` a row and items with
 * equal labels stay distinct.
 */
const Choices = ({
  rows,
  chosenRow,
  onChooseRow,
  disabled,
  accessibilityLabel,
  touchableWrapperProps,
  style,
}: Omit<PickerControlProps, 'isPlain'> & { style?: false | typeof styles.unseen }) => {
  // A name in `touchableWrapperProps` wins, just as it does on the iOS field.
  const name = touchableWrapperProps.accessibilityLabel ?? accessibilityLabel;
  // False on iOS, and `filter(Boolean)` drops it like an empty label. So Android says "Pays :
  // Belgique", or just "Pays" while the empty row is chosen.
  const choice = Platform.OS === 'android' && rows[chosenRow]?.label;
  return (
    <Picker
      // TalkBack doesn't say what is chosen, so the name ends with it.
      accessibilityLabel={[name, choice].filter(Boolean).join(' : ')}
      enabled={!disabled}
      selectedValue={chosenRow}
      onValueChange={onChooseRow}
      style={style}
    >
      {rows.map(({ label, isChoice }, row) => (
        <Picker.Item key={row} label={label} value={row} enabled={isChoice} />
      ))}
    </Picker>
  );
};

/**
 * The 40 at the right keeps long text clear of the icon, which `PickerSelect` lays over the field:
 * 12 from the edge plus a width of 16 makes 28.
 */
const styles = StyleSheet.create({
  text:
    Platform.OS === 'android'
      ? { paddingVertical: 18, paddingLeft: 10, paddingRight: 40 }
      : { paddingVertical: 22, paddingLeft: 12, paddingRight: 40 },
  // Invisible, but not quite 0, because Android would hide the field from TalkBack, too.
  unseen: { ...StyleSheet.absoluteFill, opacity: 0.001 },
  outside: { flex: 1, backgroundColor: palette.blackOpaque },
  sheet: { backgroundColor: palette.faceWhite },
});
