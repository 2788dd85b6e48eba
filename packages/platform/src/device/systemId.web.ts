import { uuidv4 } from '../random/uuidv4';

/** A browser has no identifier of its own: the first one drawn stays. */
export const readSystemId = async (knownId?: string): Promise<string> => knownId ?? uuidv4();
