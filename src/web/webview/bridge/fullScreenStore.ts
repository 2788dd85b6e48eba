import type { Navigation } from '@/shared/navigation/routes';
import type { BridgeSubStore } from './bridgeState';

type Flags = {
  /** Neither header nor status bar. */
  isFullScreenEnabled?: boolean;
  /** The screen turns with the phone. */
  isRotationActive?: boolean;
  isLandscapeMandatory?: boolean;
  isCloseButtonVisible?: boolean;
};

type Owner = {
  /** Of the screen that shows the page. */
  setParams: Navigation['setParams'];
  /** Tells the page that the customer has left. */
  exitAction?: () => void;
};

/** No flag is there before a page asks for the first time. */
export type FullScreenState = Flags & Owner;

export type FullScreenAction =
  | { type: 'setFullScreen'; payload: Required<Flags & Owner> }
  | { type: 'exitFullScreen' };

/** How much of the phone's screen a page has taken. */
export const fullScreenStore: BridgeSubStore<FullScreenState> = {
  initialState: { setParams: () => {} },
  reducer: (state, action) => {
    switch (action.type) {
      case 'setFullScreen':
        return { ...state, ...action.payload };
      case 'exitFullScreen':
        return {
          ...state,
          isFullScreenEnabled: false,
          isLandscapeMandatory: false,
          isRotationActive: false,
          isCloseButtonVisible: false,
        };
      default:
        return state;
    }
  },
};
