import { Button, ButtonLabel, Paragraph, Wrapper, useForm, useTheme } from '@zq/components';
import { useFocusUnlessSpoken, withWesternDigits, withoutBlanks } from '@zq/core';
import { useId } from 'react';
import { StyleSheet, View } from 'react-native';
import { AmountInput } from '@/payments/common/AmountInput';
import { validateAmount } from '@/payments/common/validators';

type Props = {
  /** Amount that the field shows at first. */
  amount: string;
  transferLimit: number;
  isLoading?: boolean;
  /** Receives "12.50" if the customer typed "12,50 ". */
  onSubmitAmount: (amount: string) => void;
};

/** Form for an amount in euros. */
export const AmountItem = ({ amount, transferLimit, isLoading = false, onSubmitAmount }: Props) => {
  const { border } = useTheme().components.common;
  const messageId = useId();
  const field = useFocusUnlessSpoken();
  const { values, errors, isValid, handleChange, handleSubmit } = useForm({
    initialValues: { amount },
    initialStatus: { amount: 'empty' },
    validationSchema: validateAmount(transferLimit),
    onSubmit: (typed) => onSubmitAmount(withoutBlanks(typed.amount).replace(',', '.')),
  });
  const submit = () => {
    if (!isLoading) {
      handleSubmit();
    }
  };

  return (
    <>
      <Paragraph kind="medium">Montant</Paragraph>
      <View style={[styles.box, border.medium]}>
        <AmountInput
          ref={field}
          accessibilityLabel="Montant"
          aria-invalid={!isValid}
          aria-describedby={messageId}
          keyboardType="decimal-pad"
          returnKeyType="done"
          maxLength={8}
          // The amount can't change while the bank checks it.
          editable={!isLoading}
          value={values.amount}
          onChangeText={(text) => handleChange('amount')(withWesternDigits(text))}
          onSubmitEditing={submit}
          inputContainerStyle={styles.field}
        />
        <View aria-hidden importantForAccessibility="no-hide-descendants">
          <Paragraph>€</Paragraph>
        </View>
      </View>
      <Paragraph id={messageId} kind="regularSmall" kindColor="error" accessibilityLiveRegion="polite">
        {errors.amount}
      </Paragraph>
      <Wrapper centered style={styles.button}>
        <Button
          accessibilityLabel="Continuer"
          disabled={!isValid}
          loading={isLoading}
          loadingSize="large"
          onPress={submit}
        >
          <ButtonLabel>Continuer</ButtonLabel>
        </Button>
      </Wrapper>
    </>
  );
};

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    marginVertical: 8,
    padding: 12,
    borderWidth: 1,
    borderRadius: 8,
  },
  field: { flex: 1 },
  button: { marginTop: 24 },
});
