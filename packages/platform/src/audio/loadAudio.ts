import type { Audio } from './types';

/** Loads the code that plays sounds when it is first needed, because few customers need it. */
export const loadAudio = async (): Promise<Audio> => (await import('./audio')).audio;
