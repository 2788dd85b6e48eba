import type { ReactNode } from 'react';

/** Props of a date picker. Each day is a date at midnight UTC. */
export type DatePickerProps = {
  isVisible: boolean;
  /** Day that is chosen at first. Today if it is an invalid date. */
  date: Date;
  minimumDate?: Date;
  maximumDate?: Date;
  /** Shown above the days on iPhones and in browsers. Android has no room for it. */
  header?: ReactNode;
  onConfirm: (date: Date) => void;
  onCancel: () => void;
};
