/*
 * Tests `OperationsStore` against a simulated bank that logs requests and can fail, hold, lose or
 * change its answers. `setUp` signs a customer in, makes the first account active and loads its
 * booked operations, so a test starts with one batch in the list and one request in the log. Tests
 * then call the store and compare its list with the bank's account, or count the logged requests.
 * Some change the bank's account object directly, to stand for news at the bank.
 */
import { RemoteData } from '@zq/core';
import { connectToBank } from '../../../sandbox/testing';
import { OperationsStore } from './OperationsStore';
import type { OperationCouranteDTO } from './records';

const BOOKED = 'liste-operations-comptabilisees-intradays-authsec.json';

const setUp = async (customerNumber: string, operationsPerBatch = 40) => {
  const bank = connectToBank({ operationsPerBatch });
  const accounts = bank.signIn(customerNumber).accounts;
  const store = new OperationsStore();
  const [account] = accounts;
  if (!account) {
    throw new Error('This customer has no account');
  }
  // The account has to be active before the load, because a switch to another account clears the
  // list.
  store.setActivePrestation(account.technicalId);
  // `true` loads the booked operations, `false` the future ones.
  await store.fetchOperationsDetail(account.technicalId, true);
  return { bank, accounts, account, store };
};

const booked = (store: OperationsStore): OperationCouranteDTO[] => store.getCurrentOperationsList() ?? [];
const idsOf = (operations: OperationCouranteDTO[]) => operations.map(({ idOpe }) => idOpe);

describe('paging', () => {
  it('adds older operations until a batch is empty, then requests no more', async () => {
    const { bank, account, store } = await setUp('10000002');
    expect(booked(store)).toHaveLength(40);

    // With 130 operations, for example, this gives 4 batches. The loop then makes 6 calls: three
    // bring the rest, the fourth gets an empty batch, and the last two must send nothing. Together
    // with the request of `setUp`, the log holds 5, which is `batches + 1`.
    const batches = Math.ceil(account.operations.length / 40);
    for (let batch = 1; batch < batches + 3; batch++) {
      await store.updateCurrentOperationsList();
    }

    // Counts distinct ids, so a duplicate can't make up for a missing operation.
    expect(new Set(idsOf(booked(store))).size).toBe(account.operations.length);
    expect(bank.log(BOOKED)).toHaveLength(batches + 1);

    // A new load starts the paging over, even though an empty batch had ended it: 40 operations
    // from the load and 40 from the next batch.
    await store.fetchOperationsDetail(account.technicalId, true);
    await store.updateCurrentOperationsList();
    expect(booked(store)).toHaveLength(80);
  });

  it('requests one batch at a time, and keeps the list if one fails', async () => {
    const { bank, store } = await setUp('10000002');
    bank.fail(BOOKED, { raison: 'err_tech', times: 1 });
    // Neither call is awaited, so the second one comes while the first is under way. The log must
    // show one request for both, besides the one of `setUp`.
    const first = store.updateCurrentOperationsList();
    const second = store.updateCurrentOperationsList();
    expect(store.isOperationsListRefreshing).toBe(true);
    // A failed batch doesn't reject. The promise resolves, and the flag is cleared.
    await Promise.all([first, second]);

    expect(store.isOperationsListRefreshing).toBe(false);
    expect(bank.log(BOOKED)).toHaveLength(2);
    expect(booked(store)).toHaveLength(40);

    // Unlike an empty batch, a failed one doesn't end the paging.
    await store.updateCurrentOperationsList();
    expect(booked(store)).toHaveLength(80);
  });

  it('shows what has changed at the bank as soon as a batch under way has arrived', async () => {
    const { bank, account, store } = await setUp('10000002');
    // Holds the answer, so that the batch is still under way when the label changes. `readAnew` is
    // awaited before the release, so it must not wait for the batch itself, or the test would
    // hang.
    const release = bank.hold(BOOKED);
    const batch = store.updateCurrentOperationsList();
    account.operations[0].label = 'Nouveau libellé';
    await store.readAnew();
    release();
    await batch;
    expect(booked(store)[0]?.libOpe).toBe('Nouveau libellé');
  });

  it('keeps the oldest operations if the list is read again after its last batch', async () => {
    const { bank, account, store } = await setUp('10000002', 60);
    // With batches of 60, the first load and these two calls reach the end of the account. A new
    // reading must not shrink the list to its first 60 operations.
    await store.updateCurrentOperationsList();
    await store.updateCurrentOperationsList();
    await store.readAnew();
    expect(booked(store)).toHaveLength(account.operations.length);

    // The next scroll makes up for an attempt that fails.
    account.operations[0].label = 'Nouveau libellé';
    bank.fail(BOOKED, { status: 0, times: 1 });
    await store.readAnew();
    // There is nothing older to add here, but this call still has to catch up on the reading that
    // failed.
    await store.updateCurrentOperationsList();
    expect(booked(store)).toHaveLength(account.operations.length);
    expect(booked(store)[0]?.libOpe).toBe('Nouveau libellé');
  });

  it('skips no operation if a batch gets lost', async () => {
    const { bank, account, store } = await setUp('10000002');
    await store.updateCurrentOperationsList();
    // The bank counts this batch as sent, but the store never gets it. A plain request for more
    // would continue after operation 120 and leave a gap from 81 to 120, so the store has to read
    // the list from its beginning.
    bank.loseAnswer(BOOKED, { times: 1 });
    await store.updateCurrentOperationsList();
    expect(booked(store)).toHaveLength(80);

    // The first attempt to read the list again fails, too. The list on screen stays.
    bank.fail(BOOKED, { status: 0, times: 1 });
    await store.updateCurrentOperationsList();
    expect(booked(store)).toHaveLength(80);

    // The first part of an id, before the slash, is the operation's `number`. Comparing the
    // numbers in order reveals gaps, repeats and wrong positions alike.
    const everyOne = account.operations.slice(0, 120).map(({ number }) => number);
    await store.updateCurrentOperationsList();
    expect(idsOf(booked(store)).map((id) => id.split('/')[0])).toEqual(everyOne);
    await store.updateCurrentOperationsList();
    expect(booked(store)).toHaveLength(account.operations.length);
  });

  it('adds no operation that the list already contains', async () => {
    const { bank, store } = await setUp('10000002');
    const [last] = booked(store).slice(-1);
    // Puts the last operation of the list at the start of the next batch. The list grows by the
    // other 39, from 40 to 79.
    bank.changeAnswer(BOOKED, { 'donnees.operations.operations.0': last }, { times: 1 });
    await store.updateCurrentOperationsList();
    expect(idsOf(booked(store)).filter((id) => id === last.idOpe)).toHaveLength(1);
    expect(booked(store)).toHaveLength(79);
  });

  it.each([
    ['at the beginning', 0],
    ['with a new operation', 1],
  ])('reads the list again if the bank has lost its place and starts %s', async (_, count) => {
    const { bank, account, store } = await setUp('10000002');
    await store.updateCurrentOperationsList();
    for (let index = 0; index < count; index++) {
      // Makes the bank's first batch differ from the one the store has, so the store can't
      // recognise the restart by an identical batch alone.
      account.book(account.operations[0]);
    }
    // The sign-in of another customer ends this session, and the bank forgets how far it has sent the list.
    bank.signIn('10000001');
    bank.signIn('10000002');
    await store.updateCurrentOperationsList();
    // Taken after the booking, so that the expected order reflects it. The list held 80 operations
    // and must now hold the first 120, not 80 followed by a repeat.
    const everyOne = account.operations.slice(0, 120).map(({ number }) => number);
    expect(idsOf(booked(store)).map((id) => id.split('/')[0])).toEqual(everyOne);
  });

  it('stops if the bank repeats the same batch', async () => {
    const { bank, store } = await setUp('10000002');
    // Without `times`, the change applies to every later answer.
    bank.changeAnswer(BOOKED, { 'donnees.operations.operations': booked(store) });
    await store.updateCurrentOperationsList();
    await store.updateCurrentOperationsList();
    // One of the four requests comes from `setUp`, so the two calls send three between them.
    expect([booked(store).length, bank.log(BOOKED).length]).toEqual([40, 4]);
  });

  it('requests older operations by the id that loaded the list, even if the screen uses another', async () => {
    const { bank, account, store } = await setUp('10000002');
    // The same account has two ids. The screen's is `mobileId`, but the list is loaded with
    // `technicalId`, and the request for more must use the latter.
    store.setActivePrestation(account.mobileId);
    await store.fetchOperationsDetail(account.technicalId, true);
    await store.updateCurrentOperationsList();

    expect(bank.log(BOOKED).at(-1)?.parameters).toEqual({
      b64e200_prestationIdTechnique: account.technicalId,
      an200_operationsSupplementaires: 'true',
    });
  });
});

describe('a change of account', () => {
  it('hides the operations of the previous account, even if they arrive later', async () => {
    const { bank, accounts, store } = await setUp('10000001');
    const [first, second] = accounts.map(({ technicalId }) => technicalId) as [string, string];
    const release = bank.hold(BOOKED);
    // Starts a load for the first account and leaves it open, so that its answer comes after the
    // switch.
    const late = [store.fetchOperationsDetail(first, true)];
    store.setActivePrestation(second);
    expect(store.remoteCurrentOperationsList).toEqual(RemoteData.initial());

    release();
    await Promise.all(late);
    expect(store.remoteCurrentOperationsList).toEqual(RemoteData.initial());

    await store.fetchOperationsDetail(second, true);
    // An id ends with the technical id of its account, which shows where an operation belongs.
    expect(booked(store).every(({ idOpe }) => idOpe.endsWith(second))).toBe(true);
  });

  it('drops a batch for a list that has been loaded again', async () => {
    const { bank, account, store } = await setUp('10000002');
    const release = bank.hold(BOOKED);
    const batch = store.updateCurrentOperationsList();
    // The reload begins while the batch is still held. If the batch were added to the new list,
    // there would be 80 operations instead of 40.
    const reload = store.fetchOperationsDetail(account.technicalId, true);
    release();
    await Promise.all([batch, reload]);

    expect(booked(store)).toHaveLength(40);
    // The flag has to be cleared for a dropped batch too, or the list would seem to load forever.
    expect(store.isOperationsListRefreshing).toBe(false);
  });

  it('keeps the list if the new account is the same', async () => {
    const { account, store } = await setUp('10000002');
    store.setActivePrestation(account.technicalId);
    expect(booked(store)).toHaveLength(40);
  });
});

it('replaces the list by the result of a search, which never grows', async () => {
  const { bank, account, store } = await setUp('10000002');
  store.setLibelleSearch('mobiline ');
  await store.fetchOperationsSearch(account.technicalId, 'mobiline ');
  const found = idsOf(booked(store));
  expect(found.length).toBeGreaterThan(0);
  // The label reaches the bank as typed, including the space at its end.
  expect(bank.log(BOOKED).at(-1)?.parameters.cl200_libelleOperation).toBe('mobiline ');

  // A request for more is ignored while a search result is shown. The log stays at two: the first
  // load and the search.
  await store.updateCurrentOperationsList();
  expect(idsOf(booked(store))).toEqual(found);
  expect(bank.log(BOOKED)).toHaveLength(2);

  // Only clears the result. The whole list has to be loaded again afterwards.
  store.resetSearch();
  expect(store.remoteCurrentOperationsList).toEqual(RemoteData.initial());
  expect(store.libelleSearch).toBe('');
});

describe('a search', () => {
  const LABEL = 'mobiline';
  // The search isn't awaited, so its request may still be under way when a test begins.
  const searched = async () => {
    const context = await setUp('10000001');
    context.store.setIsSearchActivated(true);
    context.store.submitSearch(LABEL);
    return context;
  };
  const requests = async (bank: Awaited<ReturnType<typeof setUp>>['bank']) => {
    // Requests read the cookies first, so they reach the bank a moment later.
    await new Promise((resolve) => setTimeout(resolve, 20));
    return bank.log(BOOKED).length;
  };

  it('sends no new request if the same label is typed again', async () => {
    const { bank, store } = await searched();
    expect(store.isSearchOn).toBe(true);
    // Another label turns `isSearchOn` off until the searched one is typed again. Submitting that
    // same label, or only spaces, sends nothing, so the count stays at two.
    store.typeSearch('mobil');
    expect(store.isSearchOn).toBe(false);
    store.typeSearch(LABEL);
    store.submitSearch(LABEL);
    store.submitSearch('  ');
    expect([store.isSearchOn, store.libelleSearch, await requests(bank)]).toEqual([true, LABEL, 2]);
  });

  it('shows the whole list again once it is cancelled or left', async () => {
    const { bank, store } = await searched();
    // Cancelling requests the whole list, which makes three requests. A second cancel finds no
    // search and sends nothing.
    store.cancelSearch();
    expect([store.isSearchActivated, store.libelleSearch, await requests(bank)]).toEqual([false, '', 3]);
    store.cancelSearch();
    expect(await requests(bank)).toBe(3);

    store.setIsSearchActivated(true);
    // No label was submitted this time, so the 40 operations are still there.
    store.endSearch();
    expect([store.isSearchActivated, booked(store).length]).toEqual([false, 40]);
  });

  it('ends if the account changes, except if another page has just started it', async () => {
    const { accounts, store } = await searched();
    store.setActivePrestation(accounts[1].technicalId);
    expect(store.libelleSearch).toBe('');

    store.resetSearch();
    // Another page sets these values before the account changes, so the change has to spare them.
    store.setValuesForSearch(true, true, 'Carte Premier', 'Carte Premier');
    store.setActivePrestation(accounts[0].technicalId);
    expect(store.defaultValueSearch).toBe('Carte Premier');
  });
});

describe('a change to one operation', () => {
  const categorie = { id: '12', lib: 'Vie quotidienne', ssCat: { id: '1201' } };
  // Each entry pairs a call to the store with the fields that the operation must have afterwards.
  // For the category, the nested `ssCat` ends up beside `cat`, and gets a `lib` although the input
  // has none.
  const changes = {
    category: {
      change: (store: OperationsStore, id: string) =>
        store.updateCategorieOfOneCurrentOperation(id, categorie),
      expected: { cat: { id: '12', lib: 'Vie quotidienne' }, ssCat: { id: '1201', lib: '' } },
    },
    tick: {
      change: (store: OperationsStore, id: string) => store.updateTagOfOneCurrentOperation(id, true),
      expected: { tagged: true },
    },
    tags: {
      change: (store: OperationsStore, id: string) =>
        store.updateTagsOfOneCurrentOperation(id, [{ label: 'vacances' }]),
      expected: { tags: [{ label: 'vacances' }] },
    },
  };

  it.each(Object.entries(changes))(
    'shows the new %s, in the list and inside an aggregate',
    async (_, row) => {
      const { store } = await setUp('10000001', 200);
      const [simple] = booked(store);
      const child = booked(store).find(({ listeOpeFilles }) => listeOpeFilles?.length)?.listeOpeFilles?.[0];
      // Kept to compare identity. The store changes the operation objects in place, which is why
      // `simple` and `child` show the new values, but it must also publish a new list object, so
      // that observers notice.
      const before = store.remoteCurrentOperationsList;

      for (const operation of [simple, child]) {
        row.change(store, operation?.idOpe ?? '');
        expect(operation).toMatchObject(row.expected);
      }
      expect(booked(store)[1]).not.toMatchObject(row.expected);
      expect(store.remoteCurrentOperationsList).not.toBe(before);
    },
  );

  it('reaches aggregates inside aggregates', async () => {
    const { store } = await setUp('10000001', 200);
    const aggregate = booked(store).find(({ listeOpeFilles }) => listeOpeFilles?.length)!;
    const [child, sibling] = aggregate.listeOpeFilles!;
    const innermost = { ...child, idOpe: '1/01012026/inside' };
    // Builds a second level by hand: an operation within a child of an aggregate.
    sibling.listeOpeFilles = [innermost];

    store.updateTagsOfOneCurrentOperation(innermost.idOpe, [{ label: 'vacances' }]);
    store.updatePointageOperationsList(new Map([[innermost.idOpe, true]]), true);
    expect(innermost).toMatchObject({ tagged: true, tags: [{ label: 'vacances' }] });
  });

  it('sets the ticks that the bank confirmed, either in the list or in its aggregates', async () => {
    const { store } = await setUp('10000001', 200);
    const aggregate = booked(store).find(({ listeOpeFilles }) => listeOpeFilles?.length);
    const [child, sibling] = aggregate?.listeOpeFilles ?? [];
    const [simple] = booked(store);
    const pointed = new Map([simple, child].map((operation) => [operation?.idOpe ?? '', true]));

    // Without the last argument, only operations directly in the list are set, so the child stays
    // unticked although the map contains it.
    store.updatePointageOperationsList(pointed);
    expect([simple, child].map((operation) => operation?.tagged)).toEqual([true, false]);

    // With `true`, only operations inside aggregates are set. The `false` for `simple` must
    // therefore have no effect, and `sibling`, which isn't in the map, stays as it was.
    store.updatePointageOperationsList(
      new Map([
        [simple?.idOpe ?? '', false],
        [child?.idOpe ?? '', true],
      ]),
      true,
    );
    expect([simple, child, sibling].map((operation) => operation?.tagged)).toEqual([true, true, false]);
  });
});

it('keeps a failure until the list loads again, and clears everything after a reset', async () => {
  const { bank, account, store } = await setUp('10000002');
  bank.fail(BOOKED, { raison: 'err_tech', times: 1 });
  await store.fetchOperationsDetail(account.technicalId, true);
  expect(RemoteData.isFailure(store.remoteCurrentOperationsList)).toBe(true);

  // Loads both lists, so that the reset has something to clear in each.
  await store.fetchOperationsDetail(account.technicalId, true);
  await store.fetchOperationsDetail(account.technicalId, false);
  expect(store.getFutureOperationsList()?.length).toBeGreaterThan(0);

  store.reset();
  expect([store.remoteCurrentOperationsList, store.remoteFutureOperationsList]).toEqual([
    RemoteData.initial(),
    RemoteData.initial(),
  ]);
  expect(store.currentIdPrestationTechnique).toBeUndefined();
});
