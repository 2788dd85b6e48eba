/*
 * Checks which targets of links and pushes empty the loaded operations. The targets come from the
 * real tables for codes and paths, so a changed route there shows up here too. Each case signs in,
 * fills the store, hands over the target and looks whether the list is back in its initial state.
 */
import { getActionFromState } from '@react-navigation/native';
import { RemoteData } from '@zq/core';
import { createRootStore } from '@/app/store/RootStore';
import { connectToBank } from '../../sandbox/testing';
import { forgetOldOperations } from './forgetOldOperations';
import { config, getLinkTarget } from './linkState';
import { redirectScreens } from './redirectScreens';

const byCode = (DEB_idview: string, DEB_viewParams: object = {}) =>
  redirectScreens[DEB_idview]({ DEB_idview, DEB_viewParams });

const byPath = (path: string) => {
  // The path must be one that `getLinkTarget` knows. Otherwise this throws while the table of
  // cases is built, before a test runs.
  const { payload } = getActionFromState(getLinkTarget(path)!.state, config) as {
    payload: { name: string; params: object };
  };
  return { screen: payload.name, params: payload.params };
};

test.each([
  ['reads the operations again after a push about one of them', byCode('DOP'), true],
  ['reads the operations again after a push about the operations to come', byCode('OAV'), true],
  ['reads the operations again after a push about an account', byCode('DEP'), true],
  [
    'reads the operations again after a link to the operations',
    byPath('accueil/operations/courantes?idTechnique=a'),
    true,
  ],
  [
    'keeps the operations after the return from the page for tags',
    byCode('DOP', { notificationType: 'success' }),
    false,
  ],
  ['keeps the operations after a link to another screen', byPath('accueil/epargner'), false],
])('%s', async (_, place, isForgotten) => {
  const [{ technicalId }] = connectToBank().signIn('10000001').accounts;
  const { operationsStore } = createRootStore();
  // Without this load, the list would be in its initial state anyway, and the cases with `true`
  // would prove nothing.
  await operationsStore.fetchOperationsDetail(technicalId, true);
  forgetOldOperations(place);
  expect(RemoteData.isInitial(operationsStore.remoteCurrentOperationsList)).toBe(isForgotten);
});
