/*
 * Hands a dialog to the modal context and draws nothing in place. An effect sends the settings
 * again after each change of the text or of `visible`, so a typed letter goes through `setDate`, a
 * new render and another `setModalSettings` call. The submit button passes on the text, then asks
 * the caller to close.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, TextInput } from 'react-native';
import { Button } from '../buttons/Button';
import { ButtonLabel } from '../buttons/ButtonLabel';
import { useModalContext } from '../modal/modalContext';
import { getTextCap, useTheme } from '../theme';
import { Wrapper } from '../typography/Wrapper';

export type PopinTestTokenDateValidationProps = {
  visible: boolean;
  onRequestClose: () => void;
  /** Receives the text as it was typed. */
  onSubmitTokenDateValidation: (date: string) => void;
};

/**
 * Dialog in which a tester sets when the biometric sign-in expires. The caller stores the date and sets
 * `visible` to false.
 */
export const PopinTestTokenDateValidation = ({
  visible,
  onRequestClose,
  onSubmitTokenDateValidation,
}: PopinTestTokenDateValidationProps) => {
  const { setModalSettings } = useModalContext();
  const { common, formInput } = useTheme().components;
  // Kept here and not in the dialog's content, so the text is still there when the dialog opens
  // again.
  const [date, setDate] = useState('12/12/2012');

  const submit = () => {
    onSubmitTokenDateValidation(date);
    onRequestClose();
  };

  // An effect event reads the latest props and state, so new callback functions from the caller do
  // not by themselves send the settings again.
  const show = useEffectEvent(() =>
    setModalSettings({
      uniqueID: 'Components_PopinTestTokenDateValidation',
      modalProps: { isVisible: visible },
      modalKind: 'dialog',
      onUserClose: onRequestClose,
      modalChildren: (
        <>
          <Wrapper kind="ultra">
            <TextInput
              accessibilityLabel="Date d'expiration du jeton"
              maxFontSizeMultiplier={getTextCap()}
              value={date}
              onChangeText={setDate}
              style={[common.paragraph.regular, styles.field, { borderColor: formInput.focused.borderColor }]}
            />
          </Wrapper>
          <Wrapper centered>
            <Button loadingSize="large" accessibilityLabel="Valider" onPress={submit}>
              <ButtonLabel>Valider</ButtonLabel>
            </Button>
          </Wrapper>
        </>
      ),
    }),
  );

  // Without `date` here, the controlled field would keep its old value and `submit` would pass on
  // an earlier text.
  useEffect(() => show(), [date, visible]);

  return null;
};

const styles = StyleSheet.create({ field: { paddingVertical: 12, paddingHorizontal: 8, borderWidth: 1 } });
