/*
 * Runs the approval screens against a simulated bank and checks what the customer sees, what the
 * bank receives and what the waiting caller hears. `open` registers a phone, creates an operation
 * and shows its screen, and the tests then press buttons and type a code. They use `fail` to make
 * a request go wrong and `hold` to keep its answer back, so that they can act in between.
 * `answers` collects what the caller is told, in order, and `log` gives the requests that reached
 * a path.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { ReactNavigationHelper, RequestServiceBase, storage } from '@zq/core';
import { OobSDKWrapper } from '@zq/oob-sdk';
import type { ComponentType } from 'react';
import { AccessibilityInfo } from 'react-native';
import { makeRootStore } from '@/app/store/RootStore';
import { validateOobTransaction } from '@/security/signature/approvals';
import { OobRoutes } from '@/shared/navigation/packageRoutes';
import { remoteConfig } from '@/shared/remote-config';
import { provideRootStore } from '@/shared/store/access';
import { connectToBank } from '../../../../sandbox/testing';
import { awaitedScreen, type AwaitedProps } from '../awaitedScreen';
import { openForCaller, removeScreen } from '../testing';
import { SeaTemplateId } from './SeaTemplateId';
import { ValidateTransactionScreen } from './ValidateTransactionScreen';
import { ValidateTransactionSuccessScreen } from './ValidateTransactionSuccessScreen';

const customer = '10000001';

/** Draws each text of the bank, as a phone does. */
const drawTexts = () =>
  screen
    .queryAllByTestId('web-view')
    .forEach((text) => fireEvent(text, 'message', { nativeEvent: { data: '200' } }));

const button = (name: string) =>
  waitFor(() => {
    // Drawn again at each attempt, because the buttons for the decision are missing until the
    // description has been drawn, and its web view may appear later than the first attempt.
    drawTexts();
    return screen.getByRole('button', { name });
  });
const press = async (name: string) => fireEvent.press(await button(name));

/**
 * Taken from the bank's own function, so that the operations named here are those it accepts.
 */
type Operation = Parameters<ReturnType<typeof connectToBank>['askForApproval']>[1];

/** Opens the approval of an operation, on the customer's registered phone. A caller waits for the answer. */
const open = async (
  operation: Operation,
  Screen: ComponentType<AwaitedProps> = ValidateTransactionScreen as ComponentType<AwaitedProps>,
) => {
  const bank = connectToBank();
  // Watched before the screen opens, so that `typeCode` can find out where each digit was drawn.
  const drawKeypad = jest.spyOn(bank.bank.world.keypads, 'draw');
  // The bank, the storage and the platform's profile all get the same `seaId`, so that they
  // describe one registered phone. This must be in place before `checkSDK` runs.
  const seaId = bank.enrolPhone(customer);
  storage.User.setItem('seaId', seaId);
  globalThis.__platform!.oobProfiles = [{ seaId, status: 'ACTIVATED' }];
  await OobSDKWrapper.checkSDK();

  const transactionId = bank.askForApproval(customer, operation);
  const answers = openForCaller(OobRoutes.VALIDATE_TRANSACTION, Screen, { transactionId });
  return {
    ...bank,
    answers,
    transactionId,
    typeCode: async () => {
      await screen.findByRole('button', { name: 'Ligne du haut, première touche' });
      // The newest drawing counts, since a keypad can be opened more than once. The position of a
      // digit in `digits` is the position of its key: if `digits` starts with 7, 1, then "1" has
      // index 1 and the second key is pressed.
      const { digits } = drawKeypad.mock.results.at(-1)!.value as { digits: number[] };
      const keys = screen.getAllByRole('button', { name: /^Ligne du/ });
      for (const digit of '123456') {
        fireEvent.press(keys[digits.indexOf(Number(digit))]);
      }
      await press('Valider le code secret');
    },
  };
};

// Takes away the `seaId` and the owner that a former test stored, and starts with new stores.
beforeEach(() => {
  storage.User.clearAll();
  provideRootStore(makeRootStore());
});

test('an approved operation shows no more buttons while its caller goes on', async () => {
  const { answers, typeCode } = await open('beneficiary');
  await press("Accepter l'opération");
  await typeCode();
  await waitFor(() => expect(answers).toEqual(['approved']));
  expect(screen.queryByRole('button', { name: "Accepter l'opération" })).toBeNull();
  removeScreen();
  // Closing the screen after its answer must not add a second one, such as 'left'.
  expect(answers).toEqual(['approved']);
});

test('nobody can decide before the description is drawn', async () => {
  await open('cardPayment');
  await screen.findByTestId('web-view');
  // Asks the screen directly, because `button` would draw the description itself and hide what is
  // tested.
  const accept = () => screen.queryByRole('button', { name: "Accepter l'opération" });
  expect(accept()).toBeNull();
  drawTexts();
  await waitFor(() => expect(accept()).toBeEnabled());
});

test("takes the owner's code after somebody else has used the phone", async () => {
  storage.User.setItem('seaIdOwner', 'owner');
  storage.User.setItem('idStat', 'somebody else');
  const { answers, typeCode } = await open('cardPayment');
  await press("Accepter l'opération");
  await typeCode();
  await waitFor(() => expect(answers).toEqual(['approved']));
});

test.each<[string, (bank: ReturnType<typeof connectToBank>) => unknown]>([
  ['the session can not be checked', ({ fail }) => fail('auth_info.json', { status: 503 })],
  ['the bank still knows a session of somebody who has gone', ({ signIn }) => signIn(customer)],
])('after an approval, "Continuer" leads to the start without a message if %s', async (_, prepare) => {
  const showMessage = jest.fn();
  // Receives the errors that would be shown to the customer, so that the test can prove there were
  // none.
  RequestServiceBase.setErrorHandler(showMessage);
  prepare(connectToBank());
  openForCaller(
    OobRoutes.VALIDATE_TRANSACTION_SUCCESS,
    ValidateTransactionSuccessScreen as ComponentType<AwaitedProps>,
    { appEntryNavigationPayload: { name: 'Asking' } },
  );
  await press('Continuer');
  await waitFor(() => expect(ReactNavigationHelper.getCurrentRoute()?.name).toBe('Asking'));
  expect(showMessage).not.toHaveBeenCalled();
});

test('an iPhone says that an operation was refused', async () => {
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions').mockClear();
  await open('beneficiary');
  await press("Refuser l'opération");
  expect(await screen.findByText("Vous avez refusé l'opération")).toBeOnTheScreen();
  // Compares the whole list, so a sentence that is announced twice fails as well.
  expect(announce.mock.calls.map(([text]) => text)).toEqual(["Vous avez refusé l'opération"]);
});

test('phones say that a payment on the internet was approved, once the page has opened', () => {
  const giveFocus = jest.spyOn(AccessibilityInfo, 'sendAccessibilityEvent').mockClear();
  openForCaller(
    OobRoutes.VALIDATE_TRANSACTION_SUCCESS,
    ValidateTransactionSuccessScreen as ComponentType<AwaitedProps>,
    { seaTemplateId: SeaTemplateId.SEA_T_3DS },
  );
  // The focus must wait for the 'appear' event. Then it goes to the accessible group around the
  // text, once.
  expect(giveFocus).not.toHaveBeenCalled();
  fireEvent(screen.getByText('Authentification réussie.'), 'appear');
  const group: unknown = expect.objectContaining({ props: expect.objectContaining({ accessible: true }) });
  expect(giveFocus.mock.calls).toEqual([[group, 'focus']]);
});

test.each([
  ['hears of the approval if the customer leaves before the bank confirms it', {}, ['approved']],
  [
    'hears that the customer has left if the bank does not confirm the approval',
    { body: '{"sdkReturnCode":"97","sdkReturnLabel":"ERROR_TIMEOUT"}' },
    ['left'],
  ],
])('the caller %s', async (_, fault, expected) => {
  const ACCEPT = '/oobDevice/accept';
  const { answers, fail, hold, log, typeCode } = await open('beneficiary');
  // The first case has an empty fault, so the bank confirms as usual.
  if ('body' in fault) {
    fail(ACCEPT, fault);
  }
  const release = hold(ACCEPT);
  await press("Accepter l'opération");
  await typeCode();
  // The request has to be on its way before the screen closes. Otherwise the customer would have
  // left without approving.
  await waitFor(() => expect(log(ACCEPT)).toHaveLength(1));
  removeScreen();
  // At this point the outcome is still open, so the caller must hear neither 'approved' nor
  // 'left'. Only the bank's answer, let through by `release`, settles it.
  expect(answers).toEqual([]);
  release();
  await waitFor(() => expect(answers).toEqual(expected));
});

/** Opens an operation as its notification does, so that nobody waits for the answer yet. */
const openAlone = async () => {
  const operation = await open('beneficiary');
  const { transactionId } = operation;
  act(() => ReactNavigationHelper.navigate(OobRoutes.VALIDATE_TRANSACTION, { transactionId }));
  let outcome: string | undefined;
  // The answer is stored rather than awaited, because it may stay open while the test goes on.
  // Clearing `outcome` first keeps the answer to an earlier question from passing for a new one.
  const ask = () =>
    act(async () => {
      outcome = undefined;
      void validateOobTransaction({ transactionId }).then((answer) => {
        outcome = answer;
      });
    });
  return { ...operation, ask, heard: () => outcome };
};

/** Approves an operation, but leaves its screen before the bank has confirmed that. */
const approveAndLeave = async ({ hold, log, typeCode }: Awaited<ReturnType<typeof openAlone>>) => {
  const ACCEPT = '/oobDevice/accept';
  const confirm = hold(ACCEPT);
  await press("Accepter l'opération");
  await typeCode();
  await waitFor(() => expect(log(ACCEPT)).toHaveLength(1));
  removeScreen();
  // Returns the function that lets the bank confirm, so each test picks that moment.
  return confirm;
};

test('a caller that comes after the approval hears of it once', async () => {
  const operation = await openAlone();
  const confirm = await approveAndLeave(operation);
  // This caller asks while the confirmation is held back, so it hears nothing yet and gets
  // 'ACCEPTED' after `confirm`.
  await operation.ask();
  expect(operation.heard()).toBeUndefined();
  confirm();
  await waitFor(() => expect(operation.heard()).toBe('ACCEPTED'));
  expect(ReactNavigationHelper.getCurrentRoute()?.name).toBe('Asking');
  // The first caller has used up the approval. A second question therefore opens the screen again
  // and waits for a new decision.
  await operation.ask();
  expect(ReactNavigationHelper.getCurrentRoute()?.name).toBe(OobRoutes.VALIDATE_TRANSACTION);
  expect(operation.heard()).toBeUndefined();
});

test('an approval doesn’t count for a caller of the next session', async () => {
  const operation = await openAlone();
  (await approveAndLeave(operation))();
  // Ends the session between the approval and the question, so the caller is shown the operation
  // instead of the earlier answer.
  RequestServiceBase.abortAll();
  await operation.ask();
  expect(ReactNavigationHelper.getCurrentRoute()?.name).toBe(OobRoutes.VALIDATE_TRANSACTION);
});

test('a caller that comes after a refusal hears of it', async () => {
  const { ask, heard } = await openAlone();
  await press("Refuser l'opération");
  await screen.findByText("Vous avez refusé l'opération");
  await ask();
  expect(heard()).toBe('REFUSED');
});

test.each([
  ['that the operation was not carried out', 'beneficiary', /Votre opération n’a pas été exécutée/],
  ['that nobody was signed in', 'confidential', /La demande d'authentification n'a pas été exécutée/],
] as const)('says %s if the code comes too late', async (_, operation, sentence) => {
  const { fail, typeCode } = await open(operation);
  fail('/oobDevice/interceptAction', { body: '{"response":{"returnCode":"93"}}' });
  // The confidential operation asks for the code at once, for the sign-in, so there is no button
  // to press before it.
  if (operation === 'beneficiary') {
    await press("Accepter l'opération");
  }
  await typeCode();
  expect(await screen.findByText(sentence)).toBeOnTheScreen();
});

test('says why an operation can not be approved if it does not load', async () => {
  const { answers, fail } = await open('beneficiary');
  fail('/oobDevice/contexts', { body: '{"sdkReturnCode":"97","sdkReturnLabel":"ERROR_TIMEOUT"}' });
  expect(await screen.findByText(/^Le délai de validation a expiré/)).toBeOnTheScreen();
  await press('Fermer');
  await waitFor(() => expect(answers).toEqual(['failed']));
});

test('a failed refusal is shown as failed, not as done', async () => {
  const { answers, fail } = await open('beneficiary');
  fail('/oobDevice/refuse', { body: '{"sdkReturnCode":"97","sdkReturnLabel":"ERROR_TIMEOUT"}' });
  await press("Refuser l'opération");
  await press('Fermer');
  expect(await button('Retour')).toBeOnTheScreen();
  // The reason stays on the page after the message has been closed, next to the way back.
  expect(screen.getByText(/^Le délai de validation a expiré/)).toBeOnTheScreen();
  expect(screen.queryByText("Vous avez refusé l'opération")).toBeNull();
  expect(answers).toEqual(['failed']);
});

test('a fraud report counts only if the bank has it, and can be sent again after a failure', async () => {
  const { fail } = await open('cardPayment');
  await press("Refuser l'opération");
  // `times: 1` makes only the first report fail, so the same link succeeds on the second try.
  fail('/oobDevice/notify', { body: '{"sdkReturnCode":"97","sdkReturnLabel":"ERROR_TIMEOUT"}', times: 1 });
  await press('Signalez la transaction');
  await press('Fermer');
  expect(screen.queryByText(/a bien été prise en compte/)).toBeNull();
  await press('Signalez la transaction');
  expect(await screen.findByText(/a bien été prise en compte/)).toBeOnTheScreen();
  await press('Retour');
  await waitFor(() => expect(ReactNavigationHelper.getCurrentRoute()?.name).toBe('Asking'));
});

test('a customer who refuses the sign-in that must come first refuses the operation', async () => {
  const { answers } = await open('confidential');
  // Looked up while the keypad is still open, so that it can be pressed at once after closing,
  // without another wait.
  const refusal = await button("Refuser l'opération");
  await press("Fermer l'infobulle");
  // The panel for the code is still closing at this moment.
  fireEvent.press(refusal);
  await press('Retour');
  expect(answers).toEqual(['refused']);
});

/** Opens a sign-in that must come first. Its keypad is there, and the bank still holds back the description. */
const openUndescribed = async (operation: Operation) => {
  const bank = await open(operation);
  const { hold, log } = bank;
  const CONTEXTS = '/oobDevice/contexts';
  const demandSignIn = hold(CONTEXTS);
  await waitFor(() => expect(log(CONTEXTS)).toHaveLength(1));
  // The second `hold` has to stand before the first is released. The first answer asks for the
  // sign-in, and the request that follows for the description would otherwise get through.
  // `describe` releases that one.
  const describe = hold(CONTEXTS);
  demandSignIn();
  await button('Valider le code secret');
  return { ...bank, describe };
};

test('a code approves nothing if the customer closes the keypad before the operation has loaded', async () => {
  const { describe, log, typeCode } = await openUndescribed('confidential');
  await typeCode();
  await press("Fermer l'infobulle");
  describe();
  expect(await button("Accepter l'opération")).toBeEnabled();
  // The code was complete, yet it must not be sent once its keypad has been closed, even though
  // the operation loads afterwards.
  expect(log('/oobDevice/interceptAction')).toEqual([]);
});

test.each([
  ['closes the keypad', false],
  ['keeps a code from counting that was typed before the warning arrived', true],
])('the warning before a suspicious sign-in %s', async (_, isEarly) => {
  // Each setting that is read as a boolean is now true, for this whole test.
  jest.spyOn(remoteConfig, 'getBoolean').mockReturnValue(true);
  const { answers, describe, log, typeCode } = await openUndescribed('suspiciousSignIn');
  const isCodeAskedFor = () => screen.queryByRole('button', { name: 'Valider le code secret' }) !== null;
  if (isEarly) {
    await typeCode();
  }
  describe();
  const goOn = await button("Poursuivre l'opération");
  // The keypad has to go when the warning arrives, whether or not a code was typed in it.
  await waitFor(() => expect(isCodeAskedFor()).toBe(false));
  fireEvent.press(goOn);
  expect(await button("Accepter l'opération")).toBeEnabled();
  expect(isCodeAskedFor()).toBe(false);
  // Going on past the warning sends nothing. A code typed earlier is dropped, so the customer must
  // accept and type it again below.
  expect(log('/oobDevice/interceptAction')).toEqual([]);
  expect(log('/oobDevice/accept')).toEqual([]);

  await press("Accepter l'opération");
  await typeCode();
  await waitFor(() => expect(log('/oobDevice/accept')).toHaveLength(1));
  expect(answers).toEqual([]);
});

/**
 * Its promise never settles, so the screen stays in its loading state.
 */
const neverArrives = awaitedScreen(() => new Promise<never>(() => {}));

test.each([
  ['the operation', 'beneficiary', undefined, "Accepter l'opération"],
  ['the sign-in that comes first', 'confidential', undefined, 'Valider le code secret'],
  ['a screen whose code has not loaded yet', 'beneficiary', neverArrives, undefined],
] as const)(
  'tells the caller that the customer has left if a link closes %s',
  async (_, operation, Screen, shown) => {
    const { answers } = await open(operation, Screen);
    // The screen that never loads has no button to wait for, so it is closed straight away.
    if (shown) {
      await button(shown);
    }
    expect(answers).toEqual([]);
    removeScreen();
    // Checked without waiting: the caller hears of it as soon as the screen is removed.
    expect(answers).toEqual(['left']);
  },
);
