import { datePickerStore, type DatePickerAction, type DatePickerState } from './datePickerStore';
import { fullScreenStore, type FullScreenAction, type FullScreenState } from './fullScreenStore';
import { popinStore, type PopinAction, type PopinState } from './popinStore';
import {
  virtualKeyboardSignatureStore,
  type VirtualKeyboardSignatureAction,
  type VirtualKeyboardSignatureState,
} from './virtualKeyboardSignatureStore';

/** What the methods of one web view share with what they draw over its page: one record, no name twice. */
export type BridgeState = VirtualKeyboardSignatureState & PopinState & DatePickerState & FullScreenState;
export type BridgeAction = VirtualKeyboardSignatureAction | PopinAction | DatePickerAction | FullScreenAction;

/** A part of the state. Its reducer leaves the state as it is for the actions of the other parts. */
export type BridgeSubStore<Members extends Partial<BridgeState>> = {
  initialState: Members;
  reducer: (state: BridgeState, action: BridgeAction) => BridgeState;
};

const subStores = [virtualKeyboardSignatureStore, popinStore, datePickerStore, fullScreenStore] as const;

export const initialState: BridgeState = Object.assign({}, ...subStores.map((store) => store.initialState));

export const reducer = (state: BridgeState, action: BridgeAction): BridgeState =>
  subStores.reduce((changed, store) => store.reducer(changed, action), state);
