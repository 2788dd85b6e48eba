import { useForm, type FieldKind } from '@zq/components';
import { withPlainBlanks, withWesternDigits } from '@zq/core';
import { useEffect, useRef, useState } from 'react';
import type { LayoutChangeEvent, ScrollView } from 'react-native';

type Configuration<Values> = Pick<
  Parameters<typeof useForm<Values & object>>[0],
  'initialValues' | 'validationSchema' | 'onSubmit'
> & {
  /** The look of fields that were left alone. */
  initialKind?: FieldKind;
  /** The customer has typed something else. */
  onChange?: () => void;
};

/** The form of a step. A press that is refused leads to the first field that has to be mended. */
export const useStepForm = <Values extends Record<string, string>>({
  initialKind = 'empty',
  onChange,
  ...configuration
}: Configuration<Values>) => {
  type Field = keyof Values & string;
  const { initialValues } = configuration;
  const form = useForm<Values>({
    ...configuration,
    initialStatus: Object.fromEntries(
      Object.keys(initialValues).map((field) => [field, initialKind]),
    ) as Partial<Record<keyof Values, FieldKind>>,
  });
  const { values, errors, status, kind } = form;

  const scrollRef = useRef<ScrollView>(null);
  const tops = useRef<Partial<Record<Field, number>>>({});
  const [presses, setPresses] = useState(0);
  useEffect(() => {
    const mistakes = (Object.keys(errors) as Field[]).flatMap((field) => tops.current[field] ?? []);
    if (presses > 0 && mistakes.length > 0) {
      scrollRef.current?.scrollTo({ y: Math.min(...mistakes), animated: true });
    }
    // oxlint-disable-next-line react/exhaustive-deps -- while the customer types, the page stays where it is
  }, [presses]);

  const change = (field: Field) => (text: string) => {
    onChange?.();
    form.setFieldValue(field, withPlainBlanks(withWesternDigits(text)) as Values[Field]);
  };

  /** A field that may stay empty is not right because it is empty. */
  const kindOf = (field: Field): FieldKind | undefined =>
    kind[field] === 'valid' && !values[field] ? (status[field] ?? initialKind) : kind[field];

  return {
    ...form,
    scrollRef,
    submit: () => {
      form.handleSubmit();
      setPresses(presses + 1);
    },
    change,
    /** For the box around a field. */
    placeOf: (field: Field) => ({
      onLayout: ({ nativeEvent }: LayoutChangeEvent) => {
        tops.current[field] = nativeEvent.layout.y;
      },
    }),
    fieldProps: (field: Field) => ({
      kind: kindOf(field),
      errorMessage: errors[field],
      value: values[field],
      onChangeText: change(field),
      onFocus: form.handleFocus(field),
      onBlur: form.handleBlur(field),
    }),
  };
};
