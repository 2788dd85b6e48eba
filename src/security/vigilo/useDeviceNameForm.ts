import { useForm } from '@zq/components';
import { useEffect } from 'react';
import { validationShape } from './deviceName';

/** Returns the form for a device's name. It starts again when the stored name loads or changes. */
export const useDeviceNameForm = (name = '', onSubmit: (name: string) => void) => {
  const status = { name: name ? 'valid' : 'empty' } as const;
  const { values, errors, isValid, resetForm, handleSubmit, ...form } = useForm({
    initialValues: { name },
    initialStatus: status,
    validationSchema: validationShape,
    onSubmit: (typed) => onSubmit(typed.name),
  });

  useEffect(() => {
    resetForm({ values: { name }, status });
    // oxlint-disable-next-line react/exhaustive-deps -- only a new name counts
  }, [name]);

  return {
    typedName: values.name,
    isValid,
    handleSubmit,
    field: {
      kind: isValid ? 'valid' : 'invalid',
      errorMessage: errors.name,
      value: values.name,
      onChangeText: form.handleChange('name'),
      onBlur: form.handleBlur('name'),
      returnKeyType: 'done',
    } as const,
  };
};
