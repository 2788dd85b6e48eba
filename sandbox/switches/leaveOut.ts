import type { ProductKeys } from '../abm/ProductKeys';
import type { Session } from '../authentication/Sessions';

type Answer = { donnees?: unknown; caract?: { chiffrement: boolean } };

/** The same answer with null in the place of some fields, also where only the customer's device can read it. */
export const leaveOut = async (
  response: Response,
  fields: readonly string[],
  keys: ProductKeys,
  session?: Session,
): Promise<Response> => {
  const answer = (await response.json()) as Answer;
  const reader = answer.caract?.chiffrement ? session : undefined;
  const whole = reader ? { ...answer, donnees: keys.decrypted(reader, answer.donnees as string) } : answer;
  fields.forEach((field) => clear(whole, field.split('.')));
  return new Response(JSON.stringify(reader ? keys.encrypted(reader, whole.donnees) : whole), response);
};

/** In every row of a list. */
const clear = (value: unknown, [name, ...inner]: string[]): void => {
  if (Array.isArray(value)) {
    value.forEach((row) => clear(row, [name, ...inner]));
  } else if (typeof value === 'object' && value !== null && name in value) {
    const record = value as Record<string, unknown>;
    if (inner.length > 0) {
      clear(record[name], inner);
    } else {
      record[name] = null;
    }
  }
};
