/*
 * Renders a form whose values, errors and field kinds all come from the object that `useForm`
 * returns. `wire` gathers one field's part of it into props for a `FormInput`, and the button
 * submits through the same object. A submission then fills `sent`, which `SpokenParagraph` shows
 * and screen readers say.
 */
import { useState } from 'react';
import {
  Button,
  ButtonLabel,
  FormInput,
  KeyboardDismiss,
  SpokenParagraph,
  Wrapper,
  useForm,
} from '../../src';

type Beneficiary = { name: string; wording: string };

/** Working form, whose fields react when the customer types, leaves a field or submits. */
export const UseFormSection = () => {
  const [sent, setSent] = useState('');
  const form = useForm<Beneficiary>({
    initialValues: { name: '', wording: '' },
    initialStatus: { name: 'empty', wording: 'empty' },
    validationSchema: { validateSync: refuseShortNames },
    onSubmit: ({ name }) => setSent(`${name} est enregistré.`),
  });
  const wire = (field: keyof Beneficiary) => ({
    kind: form.kind[field],
    value: form.values[field],
    errorMessage: form.errors[field],
    onChangeText: form.handleChange(field),
    onFocus: form.handleFocus(field),
    onBlur: form.handleBlur(field),
  });
  return (
    <KeyboardDismiss>
      <Wrapper marginHorizontal marginVertical style={{ gap: 16 }}>
        <Wrapper>
          <FormInput label="Nom" required {...wire('name')} />
        </Wrapper>
        <Wrapper>
          <FormInput label="Libellé" helper="Pour le retrouver dans votre liste" {...wire('wording')} />
        </Wrapper>
        <Button onPress={form.handleSubmit}>
          <ButtonLabel>Enregistrer</ButtonLabel>
        </Button>
        <SpokenParagraph>{sent}</SpokenParagraph>
      </Wrapper>
    </KeyboardDismiss>
  );
};

/**
 * Reports a refusal by throwing, with the field in `path` and its text in `message`. A missing
 * name counts as empty, so "" and "A" are refused and "Al" passes. `wording` isn't checked.
 */
const refuseShortNames = ({ name = '' }: Partial<Beneficiary>) => {
  if (name.length < 2) {
    throw Object.assign(new Error(), { inner: [{ path: 'name', message: 'Veuillez saisir un nom' }] });
  }
};
