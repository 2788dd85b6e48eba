import type { createBank } from '../sandbox/bank';
import type { InspectedPage, Work } from './InspectedPage';
import { fromAccountToOperations, fromCodeToAccounts, typeEverything, type Wait } from './scripts';

const SECRET_CODE = '123456';

export type Road = Wait & { work: Work };
export type Roads = Record<'toAccounts' | 'toOperations', Road>;

/** Goes from the first screen to the point at which only the code's button is left to press. */
export const beginSignIn = (page: InspectedPage, number: string) =>
  page.evaluate(typeEverything(number, SECRET_CODE));

/**
 * Measures the two ways that customers take every day: from the secret code to the accounts, and from an
 * account to its operations. The page must show the first screen.
 */
export const takeRoads = async (
  page: InspectedPage,
  { world }: ReturnType<typeof createBank>,
  number: string,
): Promise<Roads> => {
  const { accounts, alerts } = world.customer(number)!;
  const [{ terms, operations }] = accounts;
  // Like most customers on most days, this one has no alerts.
  alerts.length = 0;
  const take = async (script: string): Promise<Road> => {
    const { value, work } = await page.workDuring<Wait>(script);
    return { ...value, work };
  };
  await beginSignIn(page, number);
  return {
    toAccounts: await take(fromCodeToAccounts(terms.label)),
    toOperations: await take(fromAccountToOperations(terms.label, operations[0].label)),
  };
};
