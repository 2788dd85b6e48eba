import { uuidv4 } from '../random/uuidv4';

/** Returns the known identifier, or a new random one. Browsers have none of their own. */
export const readSystemId = async (knownId?: string): Promise<string> => knownId ?? uuidv4();
