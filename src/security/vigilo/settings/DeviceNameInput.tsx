/*
 * Lets the customer type a new name for the phone and sends it to `useTerminalName`.
 * `useDeviceNameForm` holds the typed text and its validity, and calls the function below with the
 * name to store.
 */
import { useAnalyticsContext } from '@zq/analytics';
import { Button, ButtonLabel, FormInput, Title, Wrapper } from '@zq/components';
import { useState } from 'react';
import { Keyboard } from 'react-native';
import { useDeviceNameForm } from '../useDeviceNameForm';
import { useTerminalName } from '../useTerminalName';

/** Form that renames this phone. */
export const DeviceNameInput = () => {
  const [name, , update] = useTerminalName();
  const { trackClick } = useAnalyticsContext();
  const [isLoading, setIsLoading] = useState(false);

  // The button shows its loading state until `update` calls back. The keyboard closes at once,
  // without waiting for that. The button stays disabled while the typed name equals the current
  // one; a name not known yet counts as empty, so an untouched empty field can't be sent.
  const { typedName, isValid, field, handleSubmit } = useDeviceNameForm(name, (newName) => {
    setIsLoading(true);
    void update(newName, () => setIsLoading(false));
    Keyboard.dismiss();
    trackClick.oobSettingsUpdate();
  });

  return (
    <>
      <Wrapper kind="small">
        <Title kind="section">Nom du terminal</Title>
      </Wrapper>
      <Wrapper kind="regular">
        <FormInput {...field} accessibilityLabel="Nom du terminal" />
      </Wrapper>
      <Wrapper kind="large" centered>
        <Button
          kind="dark-outline"
          accessibilityLabel="Mettre à jour le nom du terminal"
          disabled={!isValid || typedName === (name ?? '')}
          loading={isLoading}
          onPress={handleSubmit}
        >
          <ButtonLabel>Mettre à jour</ButtonLabel>
        </Button>
      </Wrapper>
    </>
  );
};
