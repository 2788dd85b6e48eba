import type { ReactNode } from 'react';

/** Days are midnight UTC. */
export type DatePickerProps = {
  isVisible: boolean;
  /** Chosen before the customer changes anything; today when it is no date. */
  date: Date;
  minimumDate?: Date;
  maximumDate?: Date;
  /** Stands above the days where the system leaves room for it: on iPhones and in browsers. */
  header?: ReactNode;
  onConfirm: (date: Date) => void;
  onCancel: () => void;
};
