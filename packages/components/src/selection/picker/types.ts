import type { TouchableProps } from '../../buttons/Touchable';

export type PickerControlProps = {
  /** Rows of the list from top to bottom. An empty row isn't a choice. */
  rows: readonly { label: string; isChoice: boolean }[];
  chosenRow: number;
  onChooseRow: (row: number) => void;
  disabled: boolean;
  isInvalid: boolean;
  color: string;
  accessibilityLabel?: string;
  /** Props of the part that opens the list. */
  touchableWrapperProps: Omit<TouchableProps, 'children' | 'style' | 'onPress'>;
  /** On Android, shows the platform's own field instead of ours. */
  isPlain: boolean;
};
