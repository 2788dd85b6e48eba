import type { Navigation } from '@/shared/navigation/routes';
import type { BridgeSubStore } from './bridgeState';

type Flags = {
  /** True if the header and the status bar are hidden. */
  isFullScreenEnabled?: boolean;
  /** True if the screen turns with the phone. */
  isRotationActive?: boolean;
  isLandscapeMandatory?: boolean;
  isCloseButtonVisible?: boolean;
};

type Owner = {
  /** Sets parameters of the screen that shows the page. */
  setParams: Navigation['setParams'];
  /** Tells the page that the customer has left the full screen. */
  exitAction?: () => void;
};

/** All flags are missing until a page first asks for the full screen. */
export type FullScreenState = Flags & Owner;

export type FullScreenAction =
  | { type: 'setFullScreen'; payload: Required<Flags & Owner> }
  | { type: 'exitFullScreen' };

/** State of the full screen that a page has asked for. */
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
