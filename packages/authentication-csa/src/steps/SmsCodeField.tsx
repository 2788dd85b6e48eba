import { FormInput, type FormInputProps } from '@zq/components';
import { useDecisionInFront, withWesternDigits } from '@zq/core';
import { useEffect } from 'react';
import { Keyboard, Platform } from 'react-native';
import { MAX_CSA_CODE_LENGTH, isCsaCodeValid } from '../code';

type SmsCodeFieldProps = Omit<FormInputProps, 'value' | 'onChangeText' | 'onSubmitEditing'> & {
  code: string;
  /** Receives the code in capitals, as the bank writes it. */
  onChangeCode: (code: string) => void;
  /** Runs on the Enter key if the code is complete. */
  onSubmitCode: () => void;
};

/** Field for a code sent by SMS. The phone can offer to fill it in. */
export const SmsCodeField = ({ code, onChangeCode, onSubmitCode, ...props }: SmsCodeFieldProps) => {
  const isValid = isCsaCodeValid(code);
  useDecisionInFront();
  useEffect(() => {
    // `dismiss` also takes the focus away. With a real keyboard, the field must keep it for the Enter key.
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
