import type { Audio } from './types';

/** Few customers need sounds: the code that plays them is fetched with the first one. */
export const loadAudio = async (): Promise<Audio> => (await import('./audio')).audio;
