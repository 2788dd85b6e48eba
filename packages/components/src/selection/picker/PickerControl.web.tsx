import { lightTheme } from '../../theme';
import { useEnlargement } from '../../typography/textScale';
import type { PickerControlProps } from './types';

/** Field whose list of choices the browser draws itself. */
export const PickerControl = ({
  rows,
  chosenRow,
  onChooseRow,
  disabled,
  isInvalid,
  color,
  accessibilityLabel,
  touchableWrapperProps,
}: PickerControlProps) => (
  <select
    aria-label={touchableWrapperProps.accessibilityLabel ?? accessibilityLabel}
    aria-invalid={isInvalid}
    data-testid={touchableWrapperProps.testID}
    disabled={disabled}
    value={chosenRow}
    onChange={(event) => onChooseRow(Number(event.target.value))}
    style={{
      appearance: 'none',
      width: '100%',
      padding: '18px 40px 18px 12px',
      border: 0,
      borderRadius: 8,
      background: 'transparent',
      color,
      opacity: 1,
      textOverflow: 'ellipsis',
      fontFamily: lightTheme.components.common.paragraph.regular.fontFamily,
      fontSize: 16 * useEnlargement(),
    }}
  >
    {rows.map(({ label, isChoice }, row) => (
      <option key={row} value={row} disabled={!isChoice}>
        {label}
      </option>
    ))}
  </select>
);
