import { act, renderHook } from '@testing-library/react-native';
import { formSchema } from '@zq/components';
import { useStepForm } from './useStepForm';

test('takes an account number with the digits of an Arabic keyboard', () => {
  const configuration = {
    initialValues: { iban: '' },
    validationSchema: formSchema({}),
    onSubmit: jest.fn(),
  };
  const { result } = renderHook(() => useStepForm(configuration));
  act(() => result.current.fieldProps('iban').onChangeText('FR٧٦۱۲'));
  expect(result.current.values.iban).toBe('FR7612');
});
