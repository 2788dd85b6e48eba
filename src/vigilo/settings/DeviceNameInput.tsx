/*
 * Shows the stored device name in a form and sends a new one through `useTerminalName`. The stored
 * name leads: it fills the field at first and again when it changes, and the button stays disabled
 * while the typed text equals it. A missing name is treated as an empty text throughout.
 */
import { useAnalyticsContext } from '@zq/analytics';
import { Button, ButtonLabel, FormInput, Title, Wrapper, useForm } from '@zq/components';
import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import { validationShape } from '../deviceName';
import { useTerminalName } from '../useTerminalName';

/** Renames this phone. */
export const DeviceNameInput = () => {
  const [name, , update] = useTerminalName();
  const { trackClick } = useAnalyticsContext();
  const [isLoading, setIsLoading] = useState(false);

  const { values, errors, isValid, resetForm, ...form } = useForm({
    initialValues: { name: name ?? '' },
    initialStatus: { name: name ? 'valid' : 'empty' },
    validationSchema: validationShape,
    // The button stops loading only when `update` runs its callback, as its promise is not
    // awaited. The click is tracked on submission, whatever the result.
    onSubmit: (typed) => {
      setIsLoading(true);
      void update(typed.name, () => setIsLoading(false));
      Keyboard.dismiss();
      trackClick.oobSettingsUpdate();
    },
  });

  // A stored name that changes after the first render replaces what is in the field, unsaved
  // typing included. With `resetForm` as a dependency this would run at each render and undo every
  // keystroke.
  useEffect(() => {
    resetForm({ values: { name: name ?? '' }, status: { name: name ? 'valid' : 'empty' } });
    // oxlint-disable-next-line react/exhaustive-deps -- the form is new each time it is drawn
  }, [name]);

  return (
    <>
      <Wrapper kind="small">
        <Title kind="section">Nom du terminal</Title>
      </Wrapper>
      <Wrapper kind="regular">
        <FormInput
          accessibilityLabel="Nom du terminal"
          kind={isValid ? 'valid' : 'invalid'}
          errorMessage={errors.name}
          value={values.name}
          onChangeText={form.handleChange('name')}
          onBlur={form.handleBlur('name')}
          returnKeyType="done"
        />
      </Wrapper>
      <Wrapper kind="large" centered>
        <Button
          kind="dark-outline"
          accessibilityLabel="Mettre à jour le nom du terminal"
          disabled={!isValid || values.name === (name ?? '')}
          loading={isLoading}
          onPress={form.handleSubmit}
        >
          <ButtonLabel>Mettre à jour</ButtonLabel>
        </Button>
      </Wrapper>
    </>
  );
};
