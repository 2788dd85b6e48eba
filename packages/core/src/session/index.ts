export { appStateHolder } from './appStateHolder';
export { SessionManager } from './SessionManager';
export { onAppStateChangeSessionHandler } from './onAppStateChangeSessionHandler';
