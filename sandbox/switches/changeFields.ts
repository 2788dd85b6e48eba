import type { ProductKeys } from '../abm/ProductKeys';
import type { Session } from '../authentication/Sessions';

type Answer = { commun?: unknown; donnees?: unknown; caract?: { chiffrement: boolean } };

/**
 * New values by the path of their field. A path through a list can name one row by its number, as in
 * "donnees.comptes.0.cartes.1". Without a number, as in "donnees.comptes.libelle", it stands for every row.
 */
export type FieldChanges = Record<string, unknown>;

/**
 * Returns the same answer with other values in some fields, even if it is encrypted for the customer's
 * device. Pictures and pages have no fields and stay as they are.
 */
export const changeFields = async (
  response: Response,
  changes: readonly FieldChanges[],
  keys: ProductKeys,
  session?: Session,
): Promise<Response> => {
  if (!response.headers.get('content-type')?.includes('json')) {
    return response;
  }
  const answer = (await response.json()) as Answer;
  const reader = answer.caract?.chiffrement ? session : undefined;
  const whole = reader ? { ...answer, donnees: keys.decrypted(reader, answer.donnees as string) } : answer;
  for (const [path, value] of changes.flatMap((fields) => Object.entries(fields))) {
    write(whole, path.split('.'), value);
  }
  // Only the content is encrypted, so the status block keeps its changes.
  const changed = reader ? { ...keys.encrypted(reader, whole.donnees), commun: whole.commun } : whole;
  return new Response(JSON.stringify(changed), response);
};

const write = (target: unknown, [name, ...inner]: string[], value: unknown): void => {
  if (Array.isArray(target) && !/^\d+$/.test(name)) {
    target.forEach((row) => write(row, [name, ...inner], value));
  } else if (typeof target === 'object' && target !== null) {
    const record = target as Record<string, unknown>;
    if (inner.length > 0) {
      write(record[name], inner, value);
    } else if (value !== null || name in record) {
      // The bank writes null only for fields that it knows.
      record[name] = structuredClone(value);
    }
  }
};
