import { NavigationContext } from '@react-navigation/native';
import { DatePicker, useLatest, type DatePickerProps } from '@zq/platform';
import { useContext, useEffect } from 'react';

/**
 * Date picker of a step. If something takes the customer elsewhere, such as a link, it closes without a date.
 */
export const StepDatePicker = (props: DatePickerProps) => {
  // A page of the bank can be outside the screens. It has no navigation then, and the customer
  // can't leave it this way.
  const navigation = useContext(NavigationContext);
  const { isVisible, onCancel } = props;
  const cancel = useLatest(onCancel);

  useEffect(
    () => (isVisible ? navigation?.addListener('blur', () => cancel.current()) : undefined),
    [navigation, isVisible, cancel],
  );
  return <DatePicker {...props} />;
};
