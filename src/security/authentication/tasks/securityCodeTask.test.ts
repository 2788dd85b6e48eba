/*
 * Checks that the task marks the customer as a newcomer only if `courant` is below `FULL_LEVEL`:
 * 200 is, 300 isn't.
 */
import { ReactNavigationHelper } from '@zq/core';
import { endAtBank, isNewcomerAtBank } from '@/shared/session/session';
import { connectToBank } from '../../../../sandbox/testing';
import { securityCodeTask } from './securityCodeTask';

test.each([
  ['is still signing in', '200', true],
  ['stays signed in if only one page needs the code', '300', false],
])('a customer whose phone can’t receive a code %s', async (_, courant, isNewcomer) => {
  connectToBank();
  // The mark outlives a case, so without this the `true` of the first row could linger in the
  // second.
  await endAtBank();
  jest.spyOn(ReactNavigationHelper, 'navigate').mockImplementation();
  const procedure = { type_proc: 'auth_csa', priorite: 1, unavailability_reason: 'ts_non_enrole' };
  const chgtnivauth = { cible: '400', courant, list_proc: [procedure] };
  await securityCodeTask.start({ chgtnivauth, procedure, lastCanceledProcedureType: '' });
  expect(isNewcomerAtBank()).toBe(isNewcomer);
});
