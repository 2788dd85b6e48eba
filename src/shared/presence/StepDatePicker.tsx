import { NavigationContext } from '@react-navigation/native';
import { DatePicker, type DatePickerProps } from '@zq/platform';
import { useContext, useEffect, useRef } from 'react';

/** Asks for a day at a step. Whoever is taken elsewhere, say by a link, chooses none any more. */
export const StepDatePicker = (props: DatePickerProps) => {
  // A page of the bank may stand outside the screens: it has nothing to leave.
  const navigation = useContext(NavigationContext);
  const { isVisible, onCancel } = props;
  const cancel = useRef(onCancel);
  cancel.current = onCancel;

  useEffect(
    () => (isVisible ? navigation?.addListener('blur', () => cancel.current()) : undefined),
    [navigation, isVisible],
  );
  return <DatePicker {...props} />;
};
