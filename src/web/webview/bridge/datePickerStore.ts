/*
 * Holds the question that a page puts to the customer through the date picker, and whether the
 * picker is visible.
 */
import type { BridgeSubStore } from './bridgeState';

type Question = {
  /** Days in the French form, such as "25/03/2026". */
  datePre: string;
  dateMin: string;
  dateMax: string;
  onConfirm: (date: Date) => void;
  onCancel: () => void;
};

export type DatePickerState = Question & { isVisible: boolean };

export type DatePickerAction = { type: 'showDatePicker'; payload: Question } | { type: 'hideDatePicker' };

/** State of the date picker that a page has opened. */
export const datePickerStore: BridgeSubStore<DatePickerState> = {
  initialState: {
    isVisible: false,
    datePre: '',
    dateMin: '',
    dateMax: '',
    // Empty functions, so the callbacks can be called even before a page has asked anything.
    onConfirm: () => {},
    onCancel: () => {},
  },
  reducer: (state, action) => {
    switch (action.type) {
      case 'showDatePicker':
        return { ...state, ...action.payload, isVisible: true };
      case 'hideDatePicker':
        // Only the visibility changes. The dates and callbacks stay until the next question
        // replaces them.
        return { ...state, isVisible: false };
      default:
        return state;
    }
  },
};
