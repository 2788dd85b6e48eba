/*
 * Checks the reset table against the real `RootStore`, because both sides know each other only by
 * strings that the compiler does not compare. It covers the operations named, the members left
 * out, the content of some groups and the order of the steps.
 */
import { RootStore } from './RootStore';
import { resetGroups, runResetGroup } from './resetGroups';

const steps = (group: keyof typeof resetGroups) => resetGroups[group].map(([member]) => member);

// Reading `root[member]` makes the store through its getter. Names without a getter, such as
// `cancelOrderVupriDataStore`, give undefined and are passed over.
test('every step that names a member of today names an operation that it has', () => {
  const root = new RootStore() as unknown as Record<string, Record<string, unknown> | undefined>;
  const broken = Object.values(resetGroups)
    .flat()
    .filter(([member, operation]) => root[member] && typeof root[member][operation] !== 'function');
  expect(broken).toEqual([]);
});

const forAnybody = { contactStore: 'holds what the bank publishes for anybody, once for each run' };

/** Members that a reset leaves alone, and why. */
const kept = {
  resetAll: forAnybody,
  resetAfterSignOut: {
    ...forAnybody,
    authInfoStore: 'the next check of the level replaces its answer',
  },
  resetForNewcomer: {
    ...forAnybody,
    authInfoStore: 'holds the check that goes on after the sign-in',
    authenticationNavigationStore: 'holds the page that the newcomer signs in for',
    performanceStore: 'measures the sign-in under way',
    xtorStore: 'holds the campaign that brought the newcomer',
  },
};

test.each(['resetAll', 'resetAfterSignOut', 'resetForNewcomer'] as const)(
  '%s empties every member, or says why not',
  (group) => {
    // Getters have a `get` in their descriptor; `member`, `emptying` and the constructor have a
    // `value` and drop out.
    const getters = Object.entries(Object.getOwnPropertyDescriptors(RootStore.prototype));
    const members = getters.flatMap(([name, property]) => ('get' in property ? [name] : []));
    const emptied: string[] = steps(group);
    const others = members.filter((member) => !emptied.includes(member));
    // Works both ways: a new getter without a step fails here, and so does an entry in `kept`
    // whose member is emptied after all.
    expect(new Set(others)).toEqual(new Set(Object.keys(kept[group])));
  },
);

test('members are made once, and emptied in place', () => {
  const root = new RootStore();
  const { xtorStore } = root;
  xtorStore.setXtorValue('campagne');
  root.resetAll();
  expect(root.xtorStore).toBe(xtorStore);
  expect(xtorStore.xtor).toBe('');
});

test('the groups keep what their callers still need', () => {
  // Counts steps, not members: `signatureStore` has two, so 47 steps empty 46 members.
  expect(steps('reset')).toHaveLength(47);
  for (const kept of ['authInfoStore', 'alerteStore', 'performanceStore', 'xtorStore']) {
    expect(steps('reset')).not.toContain(kept);
    expect(steps('resetAll')).toContain(kept);
  }
  expect(steps('resetTunnelWero')).not.toContain('weroStore');
  expect(steps('resetAfterTransfer')).toEqual(expect.arrayContaining(['accountsStore', 'operationsStore']));
});

test('runs the steps in order and passes over members that were never made', () => {
  const calls: string[] = [];
  const store = (name: string) => ({ reset: () => calls.push(name), clear: () => calls.push(name) });
  const members = { accountsStore: store('accounts'), operationsStore: store('operations') };
  runResetGroup(new Map(Object.entries(members)), 'resetCBO');
  // The map lists accounts first, but the table decides: `operationsStore` comes before
  // `accountsStore` in `resetCBO`, and its other members are absent here.
  expect(calls).toEqual(['operations', 'accounts']);
});
