export { appStateHolder } from './appStateHolder';
export { keepOpenAtBank, takeBackFromBank } from './openAtBank';
export { SessionManager } from './SessionManager';
export { onAppStateChangeSessionHandler } from './onAppStateChangeSessionHandler';
