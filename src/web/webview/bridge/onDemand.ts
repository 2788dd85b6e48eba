/**
 * Methods that pages can call, and the elements that these draw. They are loaded together with the first
 * page, so that the start doesn't wait for them. No other file may import them, or a browser would load them
 * with the program.
 */
export { BridgeOverlays } from './BridgeOverlays';
export { methods } from './methods';
