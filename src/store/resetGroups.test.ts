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

test('the groups keep what their callers still need', () => {
  expect(steps('reset')).toHaveLength(47);
  for (const kept of ['authInfoStore', 'alerteStore', 'performanceStore', 'xtorStore']) {
    expect(steps('reset')).not.toContain(kept);
    expect(steps('resetAll')).toContain(kept);
  }
  expect(steps('resetTunnelWero')).not.toContain('weroStore');
  expect(steps('resetAfterTransfer')).toEqual(expect.arrayContaining(['accountsStore', 'operationsStore']));
});

test('runs the steps in order and passes over the members of features to come', () => {
  const calls: string[] = [];
  const store = (name: string) => ({ reset: () => calls.push(name), clear: () => calls.push(name) });
  runResetGroup({ accountsStore: store('accounts'), operationsStore: store('operations') }, 'resetCBO');
  expect(calls).toEqual(['operations', 'accounts']);
});
