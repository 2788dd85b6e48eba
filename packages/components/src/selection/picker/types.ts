import type { TouchableProps } from '../../buttons/Touchable';

export type PickerControlProps = {
  /** What the picker lists, from the first row to the last. */
  rows: readonly { label: string; isChoice: boolean }[];
  chosenRow: number;
  onChooseRow: (row: number) => void;
  disabled: boolean;
  isInvalid: boolean;
  color: string;
  accessibilityLabel?: string;
  /** Of the part that opens the picker. */
  touchableWrapperProps: Omit<TouchableProps, 'children' | 'style' | 'onPress'>;
  /** On Android, shows the platform's own field. */
  isPlain: boolean;
};
