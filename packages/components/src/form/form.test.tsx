/*
 * Tests `useForm` without any screen, then `FormInput` without the hook. The first half calls the
 * handlers of a form with three fields and reads back `kind`, `errors` and `isValid`: the name has
 * rules, the town has none and the bank is disabled. The second half draws a single field and
 * checks its texts, its hint for screen readers, its look and its announcements.
 */
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { AccessibilityInfo, StyleSheet } from 'react-native';
import { FormInput, type FormInputProps } from './FormInput';
import { useForm } from './useForm';

type Values = { nom: string; ville: string; banque: string };

/**
 * Refuses a missing name and a name of one letter. Throws the same errors as a validation library's object
 * schema.
 */
const validationSchema = {
  // A missing name is refused twice for the same path, a name such as "M" only as too short. An
  // empty text would also be only too short, so the tests that expect "Nom obligatoire" need the
  // hook to pass an empty field as undefined.
  validateSync: ({ nom }: Partial<Values>) => {
    const refusals = [
      nom === undefined && { path: 'nom', message: 'Nom obligatoire' },
      (nom === undefined || nom.length < 2) && { path: 'nom', message: 'Nom trop court' },
    ].filter(Boolean);
    if (refusals.length > 0) {
      throw Object.assign(new Error('refus'), { inner: refusals });
    }
  },
};

/**
 * `form` is a function so that each call reads the latest render. A copy of `result.current` would
 * keep the old state after an update.
 */
const renderForm = () => {
  const onSubmit = jest.fn();
  const { result } = renderHook(() =>
    useForm<Values>({
      initialValues: { nom: '', ville: '', banque: 'Zorvan' },
      initialStatus: { nom: 'empty', ville: 'empty', banque: 'disabled' },
      validationSchema,
      onSubmit,
    }),
  );
  return { form: () => result.current, onSubmit };
};

test('the look of a field depends on its focus and its error', () => {
  const { form } = renderForm();
  // Each step gives its name, its action, then the expected looks of the name and the town. The
  // steps share one form and build on each other, so their order matters.
  const steps: [string, () => void, string, string][] = [
    ['nothing touched', () => {}, 'empty', 'empty'],
    ['name focused, still missing', () => form().handleFocus('nom')(), 'focused', 'empty'],
    ['name left', () => form().handleBlur('nom')(), 'invalid', 'empty'],
    ['town focused: it needs no value', () => form().handleFocus('ville')(), 'invalid', 'valid'],
    ['name focused again', () => form().handleFocus('nom')(), 'focused', 'valid'],
    ['accepted while typing', () => form().handleChange('nom')('Moreau'), 'valid', 'valid'],
    ['form reset', () => form().resetForm({ status: { nom: 'valid', ville: 'empty' } }), 'valid', 'empty'],
  ];
  const looks = steps.map(([step, run]) => {
    act(run);
    return [step, form().kind.nom, form().kind.ville];
  });
  expect(looks).toEqual(steps.map(([step, , nom, ville]) => [step, nom, ville]));
});

test('a form is submitted only when every field is accepted', () => {
  const { form, onSubmit } = renderForm();
  // The name is missing from the start, but the form counts as valid until the refused submission.
  expect(form().isValid).toBe(true);

  act(() => form().handleSubmit());
  expect(onSubmit).not.toHaveBeenCalled();
  expect(form().isValid).toBe(false);
  // Of the two refusals for the name, the first one is kept.
  expect(form().errors).toEqual({ nom: 'Nom obligatoire' });
  expect(form().kind).toEqual({ nom: 'invalid', ville: 'valid', banque: 'disabled' });

  // Both calls happen without a render in between, so the submission must see the new name before
  // the hook has drawn again.
  act(() => {
    form().handleChange('nom')('Moreau');
    form().handleSubmit();
  });
  expect(onSubmit).toHaveBeenCalledWith({ nom: 'Moreau', ville: '', banque: 'Zorvan' });
});

/**
 * No `label` is given, so the field is found by the `accessibilityLabel`, which `FormInput` passes
 * on to the input.
 */
const draw = (props: FormInputProps) => {
  render(<FormInput accessibilityLabel="IBAN" {...props} />);
  return screen.getByLabelText('IBAN');
};

// The error takes the place of the helper, and only if the kind is "invalid". A field without a
// kind still shows its helper.
test.each<[FormInputProps['kind'], string[]]>([
  ['invalid', ['IBAN incorrect']],
  ['focused', ['27 caractères']],
  ['valid', ['27 caractères']],
  [undefined, ['27 caractères']],
])('shows one text below a field of kind %s', (kind, texts) => {
  draw({ kind, errorMessage: 'IBAN incorrect', helper: '27 caractères' });
  const shown = ['IBAN incorrect', '27 caractères'].filter((text) => screen.queryByText(text));
  expect(shown).toEqual(texts);
});

// The hint joins "Obligatoire" and the text below the field. With neither, it must be undefined
// and not an empty text.
test.each<[string, FormInputProps, string | undefined]>([
  ['a required field', { required: true }, 'Obligatoire'],
  [
    'a required field with a helper',
    { required: true, helper: '27 caractères' },
    'Obligatoire, 27 caractères',
  ],
  ['an optional field', {}, undefined],
])('screen readers say the hint of %s', (_, props, hint) => {
  expect(draw(props).props.accessibilityHint).toBe(hint);
});

test('a disabled field cannot be typed in', () => {
  const onChangeText = jest.fn();
  fireEvent.changeText(draw({ kind: 'disabled', onChangeText }), 'FR76');
  expect(onChangeText).not.toHaveBeenCalled();
});

// `FormInput` falls back to its own font only if the style has no `fontFamily` key.
// "authentication" has the key with the value undefined, which keeps the system's font.
test.each<[FormInputProps['kind'], object]>([
  ['empty', { fontFamily: 'SourceSansPro-Regular', fontSize: 16, color: '#000000' }],
  ['authentication', { fontFamily: undefined, fontSize: 18, color: '#010035' }],
])('the text of a field of kind %s has its own look', (kind, look) => {
  const { fontFamily, fontSize, color } = StyleSheet.flatten(draw({ kind }).props.style);
  expect({ fontFamily, fontSize, color }).toEqual(look);
});

test('an iPhone says an error each time it appears, but not when the field is drawn again', () => {
  // Cleared because fields drawn by earlier tests may already have announced the same error.
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions').mockClear();
  const invalid: FormInputProps = {
    kind: 'invalid',
    errorMessage: 'IBAN incorrect',
    helper: '27 caractères',
  };
  draw(invalid);
  // The first drawing announces the error, and a new value with the same error stays silent. Focus
  // removes the message, so its return is announced again: two calls in all.
  for (const props of [{ ...invalid, value: 'FR' }, { ...invalid, kind: 'focused' as const }, invalid]) {
    screen.rerender(<FormInput {...props} />);
  }
  expect(announce.mock.calls.map(([text]) => text)).toEqual(['IBAN incorrect', 'IBAN incorrect']);
});
