import { datePickerStore, type DatePickerAction, type DatePickerState } from './datePickerStore';
import { fullScreenStore, type FullScreenAction, type FullScreenState } from './fullScreenStore';
import { popinStore, type PopinAction, type PopinState } from './popinStore';
import {
  virtualKeyboardSignatureStore,
  type VirtualKeyboardSignatureAction,
  type VirtualKeyboardSignatureState,
} from './virtualKeyboardSignatureStore';

/**
 * State that the methods of a web view share with the elements over its page. It is a single record, so each
 * name may occur only once.
 */
export type BridgeState = VirtualKeyboardSignatureState & PopinState & DatePickerState & FullScreenState;
export type BridgeAction = VirtualKeyboardSignatureAction | PopinAction | DatePickerAction | FullScreenAction;

/** Part of the state. Its reducer ignores the actions of the other parts. */
export type BridgeSubStore<Members extends Partial<BridgeState>> = {
  initialState: Members;
  reducer: (state: BridgeState, action: BridgeAction) => BridgeState;
};

const subStores = [virtualKeyboardSignatureStore, popinStore, datePickerStore, fullScreenStore] as const;

export const initialState: BridgeState = Object.assign({}, ...subStores.map((store) => store.initialState));

export const reducer = (state: BridgeState, action: BridgeAction): BridgeState =>
  subStores.reduce((changed, store) => store.reducer(changed, action), state);
