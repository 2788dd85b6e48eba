/*
 * Draws the form for an amount and leaves its rules to `useAmountForm`, which supplies the field's
 * props, the error, the validity and `submit`. On submission the text is turned into a number and
 * given to `onValidate`, so the caller never handles the typed form. The size of the digits is
 * computed again on each render from the current text and the column's width.
 */
import {
  Button,
  ButtonLabel,
  Link,
  Page,
  Paragraph,
  SpokenParagraph,
  StyledReverseScrollView,
  TitleWithLine,
  Wrapper,
  fitLine,
  useColumnWidth,
  useTheme,
} from '@zq/components';
import { StyleSheet, View } from 'react-native';
import { AmountInput } from '@/payments/common/AmountInput';
import { useAmountForm } from '@/payments/common/useAmountForm';
import { readAmount } from '@/payments/common/validators';
import { useThirdPartyKeyboardCheck } from './useThirdPartyKeyboardCheck';

type Props = {
  /** Initial text of the field. */
  amount: string;
  /**
   * Serves as the visible text and as the accessible name, which doesn't depend on what the button
   * shows while loading.
   */
  buttonSubmitLabel: string;
  /**
   * Shows the loader in the button and is also passed to `useAmountForm`.
   */
  isLoading?: boolean;
  onValidate: (amount: number) => void;
  /**
   * Without it, the link for another currency isn't shown.
   */
  onOtherCurrency?: () => void;
};

/** Form for an amount in euros. */
export const AmountSuccess = ({
  amount,
  buttonSubmitLabel,
  isLoading = false,
  onValidate,
  onOtherCurrency,
}: Props) => {
  const { border } = useTheme().components.common;
  const { field, error, messageId, isValid, submit } = useAmountForm({
    amount,
    isLoading,
    // The form works with text; `readAmount` makes the number, so "12,5" reaches the caller as
    // 12.5.
    onSubmit: (text) => onValidate(readAmount(text)),
  });
  // The amount isn't enlarged, so that the whole of it fits into the field, even on a narrow phone.
  const { fontSize } = fitLine(1, field.value, styles.amount, useColumnWidth() - BESIDE_AMOUNT);
  useThirdPartyKeyboardCheck();

  // The currency is hidden from screen readers because the title's label already says "en €". Taps
  // are "handled" so that the first one on the button counts while the keyboard is open. In the
  // field's style, `fontSize` comes after `styles.amount` to override its 40.
  return (
    <Page>
      <StyledReverseScrollView
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        automaticallyAdjustKeyboardInsets
        contentContainerStyle={styles.page}
      >
        <Wrapper kind="ultra">
          <TitleWithLine accessibilityLabel="Quel montant ? en €">{'Quel\nmontant ?'}</TitleWithLine>
        </Wrapper>
        <View style={[styles.box, border.medium]}>
          <AmountInput
            {...field}
            inputContainerStyle={styles.field}
            maxFontSizeMultiplier={1}
            textInputStyle={[styles.amount, { fontSize }]}
          />
          <View aria-hidden importantForAccessibility="no-hide-descendants" style={styles.currency}>
            <Paragraph maxFontSizeMultiplier={1} style={styles.amount}>
              €
            </Paragraph>
            <Paragraph kind="regularReverse" maxFontSizeMultiplier={1} style={styles.code}>
              EUR
            </Paragraph>
          </View>
        </View>
        <SpokenParagraph id={messageId} kind="regularSmall" kindColor="error" style={styles.message}>
          {error}
        </SpokenParagraph>
        {onOtherCurrency && (
          <Wrapper kind="large" centered>
            <Link kind="semiLink" centered onPress={onOtherCurrency}>
              Effectuer mon virement dans une autre devise
            </Link>
          </Wrapper>
        )}
        <Wrapper kind="large" centered>
          <Button
            accessibilityLabel={buttonSubmitLabel}
            loading={isLoading}
            loadingSize="large"
            disabled={!isValid}
            onPress={submit}
          >
            <ButtonLabel>{buttonSubmitLabel}</ButtonLabel>
          </Button>
        </Wrapper>
      </StyledReverseScrollView>
    </Page>
  );
};

/** Width of the margins and of the currency. */
const BESIDE_AMOUNT = 150;

/**
 * `BESIDE_AMOUNT` has to follow these widths. Paddings and borders take 2 × (16 + 12 + 1) = 58,
 * the currency's margin, gap and inner padding 8 + 8 + 8 = 24, which leaves 68 of the 150 for "€"
 * and "EUR".
 */
const styles = StyleSheet.create({
  page: { paddingHorizontal: 16, paddingBottom: 16 },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 12,
    paddingVertical: 16,
    borderWidth: 1,
    borderRadius: 4,
  },
  field: { flex: 1 },
  amount: { fontFamily: 'Montserrat-Regular', fontSize: 40, lineHeight: 48, textAlign: 'center' },
  currency: { flexDirection: 'row', alignItems: 'center', gap: 8, marginLeft: 8 },
  code: { paddingHorizontal: 4 },
  message: { lineHeight: 18, marginTop: 8, marginBottom: 16 },
});
