export { computedFor } from './computedFor';
export { DataStore, computeCacheKey } from './DataStore';
export { RemoteField, isMissing } from './RemoteField';
export { useFocusDataStore, useSelected } from './useFocusDataStore';
export { useLoadOnFocus } from './useLoadOnFocus';
