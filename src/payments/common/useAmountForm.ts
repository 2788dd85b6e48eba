import { useForm } from '@zq/components';
import { useFocusUnlessSpoken, withWesternDigits } from '@zq/core';
import { useId } from 'react';
import { validateAmount } from './validators';

type Settings = {
  /** Initial text of the field. */
  amount: string;
  /** Highest amount in euros. */
  ceiling?: number;
  isLoading: boolean;
  /** Receives the text of the field once it is a valid amount. */
  onSubmit: (text: string) => void;
};

/**
 * Returns the state of a form for an amount in euros. `field` has the props of its `AmountInput`, and
 * `messageId` identifies the text that shows the error.
 */
export const useAmountForm = ({ amount, ceiling, isLoading, onSubmit }: Settings) => {
  const { values, errors, isValid, handleChange, handleSubmit } = useForm({
    initialValues: { amount },
    initialStatus: { amount: 'empty' },
    validationSchema: validateAmount(ceiling),
    onSubmit: (typed) => onSubmit(typed.amount),
  });
  const ref = useFocusUnlessSpoken();
  const messageId = useId();
  const submit = () => {
    if (!isLoading) {
      handleSubmit();
    }
  };
  const field = {
    ref,
    accessibilityLabel: 'Montant',
    'aria-invalid': !isValid,
    'aria-describedby': messageId,
    keyboardType: 'decimal-pad',
    returnKeyType: 'done',
    inputAccessoryViewButtonLabel: 'OK',
    value: values.amount,
    onChangeText: (text: string) => handleChange('amount')(withWesternDigits(text)),
    onSubmitEditing: submit,
  } as const;
  return { field, error: errors.amount, messageId, isValid, submit };
};
