/*
 * Runs the form hook without a page and checks two promises: typed digits are converted before
 * they are stored, and a submit with mistakes scrolls to the noted position.
 */
import { act, renderHook } from '@testing-library/react-native';
import { formSchema } from '@zq/components';
import type { LayoutChangeEvent, ScrollView } from 'react-native';
import { useStepForm } from './useStepForm';

const openForm = (rules: Parameters<typeof formSchema>[0] = {}) => {
  const configuration = {
    initialValues: { iban: '' },
    validationSchema: formSchema(rules),
    onSubmit: jest.fn(),
  };
  return renderHook(() => useStepForm(configuration)).result;
};

test('takes an account number with the digits of an Arabic keyboard', () => {
  const form = openForm();
  // Mixes Arabic-Indic digits (٧٦) with the Persian forms (۱۲), since both must end up as 7612.
  act(() => form.current.fieldProps('iban').onChangeText('FR٧٦۱۲'));
  expect(form.current.values.iban).toBe('FR7612');
});

test('scrolls to the mistake when the customer goes on', () => {
  const form = openForm({ iban: () => 'IBAN manquant' });
  const scrollTo = jest.fn();
  // No page is rendered, so the test supplies the scroll view and the position that a layout would
  // report.
  form.current.scrollRef.current = { scrollTo } as unknown as ScrollView;
  form.current.placeOf('iban').onLayout({ nativeEvent: { layout: { y: 120 } } } as LayoutChangeEvent);
  act(() => form.current.submit());
  expect(scrollTo.mock.calls).toEqual([[{ y: 120, animated: true }]]);
});
