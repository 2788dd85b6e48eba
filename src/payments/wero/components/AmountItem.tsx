/*
 * Asks for one amount and passes it on as text with a decimal point. `useAmountForm` supplies the
 * field's properties, the error and the validity, and the button submits through it. Only then is
 * the text put into its final form for the caller. While `isLoading` is true, the field is locked
 * and the button shows that work is going on.
 */
import { Button, ButtonLabel, Paragraph, SpokenParagraph, Wrapper, useTheme } from '@zq/components';
import { withoutBlanks } from '@zq/core';
import { StyleSheet, View } from 'react-native';
import { AmountInput } from '@/payments/common/AmountInput';
import { useAmountForm } from '@/payments/common/useAmountForm';

type Props = {
  /** Amount that the field shows at first. */
  amount: string;
  /**
   * Highest amount, handed to the form as its `ceiling`.
   */
  transferLimit: number;
  isLoading?: boolean;
  /** Receives "12.50" if the customer typed "12,50 ", and "12" if they typed "12,". */
  onSubmitAmount: (amount: string) => void;
};

/** Form for an amount in euros. */
export const AmountItem = ({ amount, transferLimit, isLoading = false, onSubmitAmount }: Props) => {
  const { border } = useTheme().components.common;
  const { field, error, messageId, isValid, submit } = useAmountForm({
    amount,
    ceiling: transferLimit,
    isLoading,
    // Blanks must go first: in "12, " the comma is at the end only once the blank is gone, and the
    // pattern removes a separator only there. "1 2,50 " becomes "12,50", keeps its comma through
    // the second step, and ends as "12.50".
    onSubmit: (text) => onSubmitAmount(withoutBlanks(text).replace(/[,.]$/, '').replace(',', '.')),
  });

  return (
    <>
      <Paragraph kind="medium">Montant</Paragraph>
      <View style={[styles.box, border.medium]}>
        <AmountInput
          {...field}
          maxLength={8}
          // The amount can't change while the bank checks it.
          editable={!isLoading}
          inputContainerStyle={styles.field}
        />
        <View aria-hidden importantForAccessibility="no-hide-descendants">
          <Paragraph>€</Paragraph>
        </View>
      </View>
      <SpokenParagraph id={messageId} kind="regularSmall" kindColor="error">
        {error}
      </SpokenParagraph>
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
