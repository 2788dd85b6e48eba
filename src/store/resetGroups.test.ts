import { RootStore } from './RootStore';
import { resetGroups, runResetGroup } from './resetGroups';

const steps = (group: keyof typeof resetGroups) => resetGroups[group].map(([member]) => member);

test('every step that names a member of today names an operation that it has', () => {
  const root = new RootStore() as unknown as Record<string, Record<string, unknown> | undefined>;
  const broken = Object.values(resetGroups)
    .flat()
    .filter(([member, operation]) => root[member] && typeof root[member][operation] !== 'function');
  expect(broken).toEqual([]);
});

test('members are made once, and emptied in place', () => {
  const root = new RootStore();
  const { xtorStore } = root;
  xtorStore.setXtorValue('campagne');
  root.resetAll();
  expect(root.xtorStore).toBe(xtorStore);
  expect(xtorStore.xtor).toBe('');
});

test('the groups keep what their callers still need', () => {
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
  expect(calls).toEqual(['operations', 'accounts']);
});
