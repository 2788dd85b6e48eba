import { FormInput, type FormInputProps } from '@zq/components';
import { useDecisionInFront, withWesternDigits } from '@zq/core';
import { useEffect } from 'react';
import { Keyboard, Platform } from 'react-native';
import { MAX_CSA_CODE_LENGTH, isCsaCodeValid } from '../code';

type SmsCodeFieldProps = Omit<FormInputProps, 'value' | 'onChangeText' | 'onSubmitEditing'> & {
  code: string;
  /** Gives the code in capitals, as the bank writes it. */
  onChangeCode: (code: string) => void;
  /** Enter, once the code is whole. */
  onSubmitCode: () => void;
};

/** Takes a code that the bank has sent by SMS; the phone may offer to fill it in. */
export const SmsCodeField = ({ code, onChangeCode, onSubmitCode, ...props }: SmsCodeFieldProps) => {
  const isValid = isCsaCodeValid(code);
  useDecisionInFront();
  useEffect(() => {
    // Without a keyboard on screen the field keeps the focus, for the Enter key.
    if (isValid && Keyboard.isVisible()) {
      Keyboard.dismiss();
    }
  }, [isValid]);

  return (
    <FormInput
      autoFocus
      {...props}
      value={code}
      onChangeText={(text) => onChangeCode(withWesternDigits(text).toUpperCase())}
      onSubmitEditing={() => isValid && onSubmitCode()}
      maxLength={MAX_CSA_CODE_LENGTH}
      autoCapitalize="characters"
      keyboardType={Platform.OS === 'android' ? 'visible-password' : 'default'}
      textContentType="oneTimeCode"
      autoComplete="one-time-code"
      returnKeyType="done"
    />
  );
};
