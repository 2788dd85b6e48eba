import type { BridgeSubStore } from './bridgeState';

export type PopinButton = {
  text: string;
  /** Answers the page. */
  onPress: () => void;
  theme: 'primary' | 'dark-outline';
};

export type PopinContent = {
  typepopin: 'info' | 'error' | 'dialog';
  /** An HTML text. */
  description: string;
  buttons: PopinButton[];
  /** The customer closed it without a button. */
  onRequestClose: () => void;
};

export type PopinState = { popinV2ModalVisible: boolean; modalContent: PopinContent };

export type PopinAction =
  | { type: 'showPopinModal'; payload: { modalContent: PopinContent } }
  | { type: 'hidePopinModal' };

/** The message that a page shows over itself. */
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
