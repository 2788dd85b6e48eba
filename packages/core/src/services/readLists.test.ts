/*
 * Checks `readLists` through a service, from the JSON text of an answer to the outcome that a
 * caller gets. `answerTo` puts the given data behind a mock fetcher and returns what the service
 * makes of it, or `'failed'` for a left value.
 */
import { Either } from '../result';
import { Fetcher } from '../transport';
import { ServiceBuilder } from './ServiceBuilder';

type Account = { id: number; cards?: { id: number }[] | null };
type Answer = { donnees: { accounts: Account[]; more?: { operations: Account[] } } };

const answerTo = async (donnees: unknown) => {
  Fetcher.overrideDefaultFetcher(async () => new Response(JSON.stringify({ donnees })));
  // The shape asks for a list of accounts, each with a list of cards, and for operations inside
  // `more`. A missing `more` stays undefined, whereas missing accounts become an empty list.
  const service = new ServiceBuilder('https://bank.test').build<void, Answer>({
    method: 'GET',
    endpoint: '/x.json',
    lists: { donnees: { accounts: [{ cards: [] }], more: { operations: [] } } },
  });
  const outcome = await service();
  return Either.isRight(outcome) ? outcome.right.donnees : 'failed';
};

test.each<[string, unknown, unknown]>([
  [
    'returns lists as they are',
    { accounts: [{ id: 1, cards: [{ id: 2 }] }] },
    { accounts: [{ id: 1, cards: [{ id: 2 }] }] },
  ],
  ['adds an empty list if one is missing', { label: 'a' }, { label: 'a', accounts: [] }],
  [
    'leaves out rows that are not records',
    { accounts: [null, 'a', { cards: [3] }] },
    { accounts: [{ cards: [] }] },
  ],
  ['fails if there is a text instead of a list', { accounts: 'liste' }, 'failed'],
  ['fails if there is a record instead of a list', { accounts: [{ cards: {} }] }, 'failed'],
  ['fails if there is a text instead of a record', { accounts: [], more: 'objet' }, 'failed'],
  ['fails if the answer has no data', null, 'failed'],
])('%s', async (_, given, expected) => {
  // `toEqual` ignores keys with an undefined value, such as the `more` that `readLists` adds if
  // the answer has none.
  expect(await answerTo(given)).toEqual(expected);
});
