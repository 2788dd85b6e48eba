import { useRef, useState } from 'react';
import type { FieldKind } from './FormInput';

type Fields<Values, Content> = { [Field in keyof Values]?: Content };

/** The part of a validation library's object schema that `useForm` needs. */
type Schema = { validateSync: (values: object, options: { abortEarly: false }) => unknown };

type FormConfiguration<Values> = {
  initialValues: Values;
  /** The look of each field until it is first touched. */
  initialStatus: Fields<Values, FieldKind>;
  validationSchema?: Schema;
  validateOnChange?: boolean;
  validateOnBlur?: boolean;
  onSubmit: (values: Values) => void;
};

type FormState<Values> = {
  values: Values;
  touched: Fields<Values, boolean>;
  /** The first message of each field that the latest validation refused. */
  errors: Fields<Values, string>;
  /** Kind of the field that last got or lost the focus. */
  status: Fields<Values, FieldKind>;
  /** Status given to the latest `resetForm`. It replaces the initial status. */
  resetStatus?: Fields<Values, FieldKind>;
};

/** Returns the state and the handlers of a form whose fields are `FormInput`s. */
export const useForm = <Values extends object>({
  initialValues,
  initialStatus,
  validationSchema,
  validateOnChange = true,
  validateOnBlur = true,
  onSubmit,
}: FormConfiguration<Values>) => {
  const [state, setState] = useState<FormState<Values>>({
    values: initialValues,
    touched: {},
    errors: {},
    status: initialStatus,
  });
  // Latest state, even before the next render. A text can change and be submitted in the same event.
  const latest = useRef(state);

  const change = (part: Partial<FormState<Values>>, isValidated = false) => {
    const next = { ...latest.current, ...part };
    latest.current = isValidated ? { ...next, errors: findErrors(next.values, validationSchema) } : next;
    setState(latest.current);
  };

  const touch = (field: keyof Values, kind: FieldKind) =>
    change(
      {
        touched: { ...latest.current.touched, [field]: true },
        status: { [field]: kind } as Fields<Values, FieldKind>,
      },
      validateOnBlur,
    );

  /** Replaces the latest value of a field, which can be newer than the one that was drawn last. */
  const updateField = <Field extends keyof Values>(
    field: Field,
    update: (latestValue: Values[Field]) => Values[Field],
  ) => {
    const { values } = latest.current;
    change({ values: { ...values, [field]: update(values[field]) } }, validateOnChange);
  };

  const setFieldValue = <Field extends keyof Values>(field: Field, value: Values[Field]) =>
    updateField(field, () => value);

  return {
    values: state.values,
    errors: state.errors,
    touched: state.touched,
    status: state.status,
    kind: deriveKinds(state, state.resetStatus ?? initialStatus),
    /** True if no field has an error. A form starts valid. */
    isValid: Object.keys(state.errors).length === 0,
    setFieldValue,
    updateField,
    setFieldError: (field: keyof Values, message: string) =>
      change({ errors: { ...latest.current.errors, [field]: message } }),
    handleChange:
      <Field extends keyof Values>(field: Field) =>
      (value: Values[Field]) =>
        setFieldValue(field, value),
    handleFocus: (field: keyof Values) => () => touch(field, 'focused'),
    handleBlur: (field: keyof Values) => () => touch(field, 'empty'),
    handleSubmit: () => {
      const { values } = latest.current;
      change({ touched: mapFields(values, true) }, true);
      if (Object.keys(latest.current.errors).length === 0) {
        onSubmit(values);
      }
    },
    resetForm: ({
      values = initialValues,
      status,
    }: Partial<Pick<FormState<Values>, 'values' | 'status'>> = {}) =>
      change({ values, status: status ?? initialStatus, resetStatus: status, touched: {}, errors: {} }),
  };
};

const mapFields = <Values extends object, Content>(values: Values, content: Content) =>
  Object.fromEntries(Object.keys(values).map((field) => [field, content])) as Fields<Values, Content>;

const deriveKinds = <Values extends object>(
  { touched, errors, status }: FormState<Values>,
  initialStatus: Fields<Values, FieldKind>,
) => {
  const kinds = { ...initialStatus };
  for (const field of Object.keys(touched) as (keyof Values)[]) {
    if (initialStatus[field] === 'disabled') {
      // Submitting touches every field, but a disabled one stays disabled.
      continue;
    }
    if (!errors[field]) {
      kinds[field] = 'valid';
    } else {
      kinds[field] = status[field] === 'focused' ? 'focused' : 'invalid';
    }
  }
  return kinds;
};

type Refusal = { path?: string; message: string; inner: Refusal[] };

const isRefusal = (error: unknown): error is Refusal =>
  error instanceof Error && 'inner' in error && Array.isArray(error.inner);

/**
 * Returns the errors by field. An empty text counts as missing, so only the rule for required fields applies
 * to it.
 */
const findErrors = <Values extends object>(values: Values, schema?: Schema): Fields<Values, string> => {
  const present = Object.fromEntries(
    Object.entries(values).map(([field, value]) => [field, value === '' ? undefined : value]),
  );
  try {
    schema?.validateSync(present, { abortEarly: false });
    return {};
  } catch (error) {
    if (!isRefusal(error)) {
      throw error;
    }
    const errors: Record<string, string> = {};
    for (const { path = '', message } of error.inner.length > 0 ? error.inner : [error]) {
      errors[path] ??= message;
    }
    return errors;
  }
};
