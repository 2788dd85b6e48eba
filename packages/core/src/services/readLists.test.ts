import { Either } from '../result';
import { Fetcher } from '../transport';
import { ServiceBuilder } from './ServiceBuilder';

type Account = { id: number; cards?: { id: number }[] | null };
type Answer = { donnees: { accounts: Account[]; more?: { operations: Account[] } } };

const answerTo = async (donnees: unknown) => {
  Fetcher.overrideDefaultFetcher(async () => new Response(JSON.stringify({ donnees })));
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
    'lists pass',
    { accounts: [{ id: 1, cards: [{ id: 2 }] }] },
    { accounts: [{ id: 1, cards: [{ id: 2 }] }] },
  ],
  ['an absent list is an empty one', { label: 'a' }, { label: 'a', accounts: [] }],
  [
    'a row that is none is left out',
    { accounts: [null, 'a', { cards: [3] }] },
    { accounts: [{ cards: [] }] },
  ],
  ['a text is no list', { accounts: 'liste' }, 'failed'],
  ['nor is a record', { accounts: [{ cards: {} }] }, 'failed'],
  ['a text is no record', { accounts: [], more: 'objet' }, 'failed'],
  ['an answer without its data', null, 'failed'],
])('%s', async (_, given, expected) => {
  expect(await answerTo(given)).toEqual(expected);
});
