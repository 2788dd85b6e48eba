import type { BridgeSubStore } from './bridgeState';

type Question = {
  /** Days as French texts. */
  datePre: string;
  dateMin: string;
  dateMax: string;
  onConfirm: (date: Date) => void;
  onCancel: () => void;
};

export type DatePickerState = Question & { isVisible: boolean };

export type DatePickerAction = { type: 'showDatePicker'; payload: Question } | { type: 'hideDatePicker' };

/** The picker by which a page asks for a day. */
export const datePickerStore: BridgeSubStore<DatePickerState> = {
  initialState: {
    isVisible: false,
    datePre: '',
    dateMin: '',
    dateMax: '',
    onConfirm: () => {},
    onCancel: () => {},
  },
  reducer: (state, action) => {
    switch (action.type) {
      case 'showDatePicker':
        return { ...state, ...action.payload, isVisible: true };
      case 'hideDatePicker':
        return { ...state, isVisible: false };
      default:
        return state;
    }
  },
};
