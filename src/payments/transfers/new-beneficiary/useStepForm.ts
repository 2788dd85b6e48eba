import { useForm, type FieldKind } from '@zq/components';
import { toPlainSpaces, withWesternDigits } from '@zq/core';
import { useEffect, useRef, useState } from 'react';
import type { LayoutChangeEvent, ScrollView } from 'react-native';

type Configuration<Values> = Pick<
  Parameters<typeof useForm<Values & object>>[0],
  'initialValues' | 'validationSchema' | 'onSubmit'
> & {
  /** Look of the fields until the customer touches them. */
  initialKind?: FieldKind;
  /** Runs when the customer changes a field. */
  onChange?: () => void;
};

/** Returns the form of a step. If `submit` finds mistakes, the page scrolls to the first one. */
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
    form.setFieldValue(field, toPlainSpaces(withWesternDigits(text)) as Values[Field]);
  };

  /**
   * Returns the look of a field. An empty optional field doesn't look like one that is filled in correctly.
   */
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
    /** Props for the box around a field. They note its position, to which `submit` can scroll. */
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
