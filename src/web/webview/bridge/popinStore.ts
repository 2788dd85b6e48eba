import type { BridgeSubStore } from './bridgeState';

export type PopinButton = {
  text: string;
  /** Answers the page. */
  onPress: () => void;
  theme: 'primary' | 'dark-outline';
};

export type PopinContent = {
  typepopin: 'info' | 'error' | 'dialog';
  /** HTML text. */
  description: string;
  buttons: PopinButton[];
  /** Runs if the customer closes the message without a button. */
  onRequestClose: () => void;
};

export type PopinState = { popinV2ModalVisible: boolean; modalContent: PopinContent };

export type PopinAction =
  | { type: 'showPopinModal'; payload: { modalContent: PopinContent } }
  | { type: 'hidePopinModal' };

/** State of the message that a page shows. */
export const popinStore: BridgeSubStore<PopinState> = {
  initialState: {
    popinV2ModalVisible: false,
    modalContent: { typepopin: 'info', description: '', buttons: [], onRequestClose: () => {} },
  },
  reducer: (state, action) => {
    switch (action.type) {
      case 'showPopinModal':
        return { ...state, popinV2ModalVisible: true, modalContent: action.payload.modalContent };
      case 'hidePopinModal':
        return { ...state, popinV2ModalVisible: false };
      default:
        return state;
    }
  },
};
