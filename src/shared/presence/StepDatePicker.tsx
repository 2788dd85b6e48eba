import { useLeaving } from '@zq/components';
import { DatePicker, type DatePickerProps } from '@zq/platform';

/**
 * Date picker of a step. If something takes the customer elsewhere, such as a link, it closes without a date.
 */
export const StepDatePicker = (props: DatePickerProps) => {
  useLeaving(props.isVisible, props.onCancel);
  return <DatePicker {...props} />;
};
