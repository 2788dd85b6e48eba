/**
 * What pages can ask for, and what it draws over them. All of it arrives while the first page loads, so that the start
 * does not wait for it: nothing else may import these files, or a browser gets them with the program.
 */
export { BridgeOverlays } from './BridgeOverlays';
export { methods } from './methods';
