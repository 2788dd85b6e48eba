import type { createBank } from '../sandbox/bank';
import type { InspectedPage, Work } from './InspectedPage';
import { fromAccountToOperations, fromCodeToAccounts, typeEverything, type Wait } from './scripts';

const SECRET_CODE = '123456';

export type Road = Wait & { work: Work };

/**
 * The two roads of every day: from the secret code to the accounts, and from an account to its operations. The page
 * shows the first screen.
 */
export const takeRoads = async (
  page: InspectedPage,
  { world }: ReturnType<typeof createBank>,
  number: string,
): Promise<{ toAccounts: Road; toOperations: Road }> => {
  const [{ terms, operations }] = world.customer(number)!.accounts;
  const take = async (script: string): Promise<Road> => {
    const { value, work } = await page.workDuring<Wait>(script);
    return { ...value, work };
  };
  await page.evaluate(typeEverything(number, SECRET_CODE));
  return {
    toAccounts: await take(fromCodeToAccounts(terms.label)),
    toOperations: await take(fromAccountToOperations(terms.label, operations[0].label)),
  };
};
