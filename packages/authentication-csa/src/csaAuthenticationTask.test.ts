/*
 * Checks what the task for a sign-in by SMS code does when it starts: it opens the screen for the
 * code, or a help page if the phone can't receive one. Both kinds of navigation are replaced by
 * mocks, so the tests read the route and the parameters from the recorded calls.
 */
import { AuthNavigationHelper } from '@zq/authentication';
import { ReactNavigationHelper, UnavailablePhoneError, type StepUpProcedure } from '@zq/core';
import { csaAuthenticationTask } from './csaAuthenticationTask';

const task = csaAuthenticationTask({
  csaAuthScreenRouteName: 'Code',
  appRoutes: { TelephoneSecuNonEnrole: 'NotEnrolled', TelephoneSecuNonActive: 'NotActive' },
});

/**
 * `procedure` changes the SMS procedure and `other` the one listed before it. `hasNext` is left
 * out, so an unavailable phone leads to a help page and not to a cancelled result.
 */
const start = (procedure: Partial<StepUpProcedure>, other: Partial<StepUpProcedure> = {}) => {
  const csa = { type_proc: 'auth_csa', priorite: 1, ts: '06 ** ** ** 42', ...procedure };
  return task.start({
    procedure: csa,
    chgtnivauth: {
      cible: '300',
      courant: '200',
      prefix: '/acces',
      list_proc: [{ type_proc: 'authniv2', priorite: 2, ...other }, csa],
    },
    lastCanceledProcedureType: '',
  });
};

const openSignIn = jest.spyOn(AuthNavigationHelper, 'navigate').mockImplementation();
const openPage = jest.spyOn(ReactNavigationHelper, 'navigate').mockImplementation();
// Clears the recorded calls but keeps the empty implementations. Otherwise the sign-in screen
// opened by the first test would break `not.toHaveBeenCalled` below.
beforeEach(() => jest.clearAllMocks());

test('opens the screen for the code with the phone number, and says whether the device is new', async () => {
  // Not awaited yet, because the promise settles only when the screen calls `endAuthentication`. A
  // reason that the task doesn't know counts as available, and the new device is found on the
  // other procedure of the list.
  const outcome = start({ unavailability_reason: 'an unknown one' }, { reason: 'new_device' });
  const [route, parameters] = openSignIn.mock.calls[0];
  expect(route).toBe('Code');
  expect(parameters).toMatchObject({
    telephoneSecu: '06 ** ** ** 42',
    authServicePrefix: '/acces',
    isNewDevice: true,
  });
  (parameters as { endAuthentication: (result: string) => void }).endAuthentication('CANCELED');
  expect(await outcome).toBe('CANCELED');
});

test.each([
  ['ts_non_enrole', 'NotEnrolled', undefined],
  ['ts_non_active', 'NotActive', { ts: '06 ** ** ** 42' }],
])('opens the page for the reason %s', async (unavailability_reason, page, parameters) => {
  const outcome = await start({ unavailability_reason });
  expect(outcome).toBeInstanceOf(UnavailablePhoneError);
  expect(openPage).toHaveBeenCalledWith(page, parameters);
  expect(openSignIn).not.toHaveBeenCalled();
});
