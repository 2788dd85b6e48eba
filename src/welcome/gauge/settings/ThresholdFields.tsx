/*
 * Draws the two threshold inputs side by side and their errors underneath. It keeps no values of
 * its own: the field's name picks the value, error, status and handlers from the `form` that the
 * parent passes. Typed text goes through `withWesternDigits` before it reaches the form.
 */
import { FormInput, Paragraph, RowWrapper, StyledErrorMessage, type useForm } from '@zq/components';
import { withWesternDigits } from '@zq/core';
import { useId } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import type { Thresholds } from './thresholds';

/**
 * The names must be keys of `Thresholds`. The order applies to both the inputs and the messages.
 */
const FIELDS = [
  ['min', 'Min EUR'],
  ['max', 'Max EUR'],
] as const;

/** Fields for the balances at which the gauge is empty and full. Their errors appear below both. */
export const ThresholdFields = ({ form }: { form: ReturnType<typeof useForm<Thresholds>> }) => {
  // Joined with the field's name, it links an input to its message: `aria-describedby` and the
  // message's `id` must stay the same string.
  const id = useId();
  return (
    <>
      <RowWrapper style={styles.fields}>
        {FIELDS.map(([field, label]) => (
          <View key={field} style={styles.field}>
            {/* Invisible while the field is empty, because the placeholder shows the same name. */}
            <Paragraph
              kind="medium"
              aria-hidden
              importantForAccessibility="no"
              style={[styles.name, !form.values[field] && styles.unseen]}
            >
              {label}
            </Paragraph>
            <FormInput
              accessibilityLabel={label}
              placeholder={label}
              maxLength={6}
              // Both keyboards have a minus sign.
              keyboardType={Platform.OS === 'android' ? 'numeric' : 'numbers-and-punctuation'}
              enableValidStatusIcon={false}
              enableInvalidStatusIcon={false}
              accessibilityHint={form.errors[field]}
              aria-invalid={!!form.errors[field]}
              aria-describedby={id + field}
              kind={form.kind[field]}
              value={form.values[field]}
              onChangeText={(text) => form.handleChange(field)(withWesternDigits(text))}
              onFocus={form.handleFocus(field)}
              onBlur={form.handleBlur(field)}
            />
          </View>
        ))}
      </RowWrapper>
      {!form.isValid &&
        FIELDS.map(([field]) => (
          <StyledErrorMessage key={field} id={id + field}>
            {form.errors[field]}
          </StyledErrorMessage>
        ))}
    </>
  );
};

/**
 * `unseen` uses opacity instead of removing the name, so the input doesn't jump down when the
 * first character is typed.
 */
const styles = StyleSheet.create({
  fields: { justifyContent: 'space-between', gap: 16 },
  field: { flex: 1 },
  name: { marginBottom: 8 },
  unseen: { opacity: 0 },
});
