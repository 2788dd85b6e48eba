/*
 * Runs the signature store against a simulated bank and renders the panels that the customer would
 * see. `start` connects the bank, signs a customer in and mounts `SignatureModal` over a fresh
 * root store. A test then starts a signature or a check on that store, plays the customer through
 * the panel, the approval's callbacks or the bank's own state, and awaits the promise. A right
 * value holds the signed fields, a left value a reason or an error, and undefined means that there
 * is nothing to show. Faults, refusals and held answers must be set before the request that they
 * are meant for.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Modal, ModalContextProvider, themeWrapper } from '@zq/components';
import {
  Either,
  ReactNavigationHelper,
  RequestServiceBase,
  SDKProvider,
  UnansweredError,
  storage,
  type SDKConfiguration,
} from '@zq/core';
import { OobSDKWrapper, oobModule } from '@zq/oob-sdk';
import { ZQDeviceInfo } from '@zq/platform';
import type { ReactNode } from 'react';
import { AccessibilityInfo } from 'react-native';
import { makeRootStore } from '@/app/store/RootStore';
import { OobRoutes } from '@/shared/navigation/packageRoutes';
import { StoresContext } from '@/shared/store/access';
import { success } from '../../../sandbox/envelope';
import { refusalOfSignature } from '../../../sandbox/signature/judge';
import { connectToBank } from '../../../sandbox/testing';
import { SignatureModal } from './SignatureModal';
import type { SignatureStore } from './SignatureStore';
import type { SignRequest } from './signing';

const SITE = 'https://bank.test';

/**
 * The customer number decides the procedure: in these tests, the default customer gets the keypad
 * at level 50, and '10000006' gets the panel for a code by SMS.
 */
const start = (customerNumber = '10000001') => {
  const bank = connectToBank();
  const customer = bank.signIn(customerNumber);
  // `enrolled` stores a `seaId`. Without this line, a later test could start with the phone that
  // an earlier one has registered.
  storage.User.removeItem('seaId');
  const root = makeRootStore();
  const { signatureStore } = root;
  // The same `root` goes into each page, so a signature under way in the store survives when
  // `show` replaces the content.
  const page = (content: ReactNode) =>
    themeWrapper(
      <SDKProvider config={{ zqSiteBaseUrl: SITE, oobSiteBaseUrl: SITE } as SDKConfiguration}>
        <StoresContext value={root}>
          <ModalContextProvider>{content}</ModalContextProvider>
        </StoresContext>
      </SDKProvider>,
    );
  const { rerender } = render(page(<SignatureModal />));
  return {
    ...bank,
    signatureStore,
    // `show(null)` unmounts the panel but keeps the store and the providers, which is how a test
    // closes the screen of a signature.
    show: (content: ReactNode) => rerender(page(content)),
    /**
     * Returns the reason for which the bank refuses a request with these fields, or undefined if it accepts.
     */
    judge: (signed: object, operation?: { token?: string; level?: number }) => {
      // `URLSearchParams` takes pairs of texts, so numbers and arrays are converted first. An
      // array becomes one text with commas between its items.
      const fields = Object.entries(signed).map(([name, value]) => [name, String(value)]);
      // Judging is not a mere look: a signature that is accepted here is used up, and the same
      // fields are refused the next time. A test must therefore count its calls and keep them in
      // order.
      const refusal = refusalOfSignature(bank.bank.world, customer, new URLSearchParams(fields), operation);
      return refusal?.commun.raison;
    },
  };
};

/**
 * Level '50' is the default, and fields in `request` replace it. The tests pass '100' or '200'
 * when they want an approval on a phone.
 */
const sign = (request: Partial<SignRequest> = {}): SignRequest => ({ action_level: '50', ...request });
const keypad = () => screen.findByText(/veuillez saisir votre code secret/);
const button = (name: string) => screen.getByRole('button', { name });

/** Closes the panel with the customer's secret code, as if they had typed it on the keys. */
const typeSecretCode = ({ signatureStore, bank }: ReturnType<typeof start>) => {
  // Draws a keypad straight from the bank instead of reading the one in the web view. `grid` has
  // ten codes for each place of the secret code. For the digit 3, at place 2, if `digits` holds 3
  // at index 7, the code is `grid[27]`.
  const { cryptogram, grid, digits } = bank.world.keypads.draw();
  const codes = Array.from('123456', (digit, place) => grid[place * 10 + digits.indexOf(Number(digit))]);
  act(() => {
    // Both calls must stay in one synchronous callback. Hiding the panel already meets the
    // condition that `withSecretCode` waits for, but its continuation runs later and then finds
    // the parameters. With an `await` in between, it could read them while they are undefined, and
    // the signature would end as if the customer had given up.
    signatureStore.vkSignatureStore.hideModal();
    signatureStore.vkSignatureStore.handleVkSignUserInputs(cryptogram, codes);
  });
};

test('a signature by secret code is valid for one request', async () => {
  const bank = start();
  const outcome = bank.signatureStore.startSign(sign({ titre: 'Virement <Léa>' }));
  await keypad();
  // The title comes from the request and lands in the HTML of the web view, so its angle brackets
  // must arrive there as entities.
  expect(screen.getByTestId('web-view').props.source.html).toContain('<p>Action: Virement &lt;Léa&gt;</p>');
  typeSecretCode(bank);
  const signed = await outcome;
  expect(signed).toEqual(Either.right(expect.objectContaining({ vk_op: 'sign' })));
  const fields = (signed as Either<never, object> & { right: object }).right;
  // The array is evaluated from left to right: the first call accepts the signature and uses it
  // up, so the second one gets 'signature_invalide'.
  expect([bank.judge(fields), bank.judge(fields)]).toEqual([undefined, 'signature_invalide']);
});

test('the signature ends without a message if the customer or a link closes its panel', async () => {
  const { signatureStore } = start();
  // Both ways hide the panel without leaving `vkSignParams`, so `withSecretCode` returns
  // undefined. The second round also shows that the store can sign again after a panel was closed.
  for (const close of [
    () => fireEvent.press(button("Fermer l'infobulle")),
    () => act(() => Modal.closeAll()),
  ]) {
    const outcome = signatureStore.startSign(sign());
    await keypad();
    close();
    expect(await outcome).toBeUndefined();
  }
});

test('no panel opens for a signature that was replaced, or whose screen has closed', async () => {
  const { signatureStore, hold, show } = start();
  // The answer is held back so that the first two signatures end while they still wait for the
  // bank. Their outcomes are awaited before `release`, which proves that they don't need the
  // answer to settle.
  const release = hold('sign_info.json');
  const first = signatureStore.startSign(sign({ texte: 'Premier' }));
  const second = signatureStore.startSign(sign({ texte: 'Deuxième' }));
  expect(await first).toBeUndefined();
  show(null);
  expect(await second).toBeUndefined();
  show(<SignatureModal />);
  const third = signatureStore.startSign(sign({ texte: 'Troisième' }));
  // Late answers now reach signatures that have ended. The text in the store shows that the open
  // panel belongs to the third one.
  await act(async () => release());
  await keypad();
  expect(signatureStore.vkSignatureStore.htmlContent).toBe('Troisième');
  // `reset` must settle a signature whose panel is open. Otherwise its caller would wait forever.
  act(() => signatureStore.reset());
  expect(await third).toBeUndefined();
});

describe('on screens that can sign', () => {
  const { navigate, back, navigationRef } = ReactNavigationHelper;
  const Stack = createNativeStackNavigator();
  // Looks at the present moment, whereas `keypad` waits for the text. Use this one to state that
  // the panel is not there.
  const isKeypadOpen = () => screen.queryByText(/veuillez saisir votre code secret/) !== null;
  /** Waits until the panel has slid away, which is slow on a busy machine. */
  const keypadGone = () => waitFor(() => expect(isKeypadOpen()).toBe(false), { timeout: 5000 });

  // Replaces the single panel of `start` with a stack. 'Below' is the first screen, and it can
  // show a panel, as 'Above' can. 'Elsewhere' and the approval render nothing, so a signature
  // started there has no panel of its own.
  const openScreens = () => {
    const { signatureStore, show } = start();
    show(
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator>
          <Stack.Screen name="Below" component={SignatureModal} />
          <Stack.Screen name="Above" component={SignatureModal} />
          <Stack.Screen name="Elsewhere">{() => null}</Stack.Screen>
          <Stack.Screen name={OobRoutes.VALIDATE_TRANSACTION}>{() => null}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>,
    );
    return signatureStore;
  };

  test('the panel closes with the screen that opened it', async () => {
    const signatureStore = openScreens();
    act(() => navigate('Above'));
    const outcome = signatureStore.startSign(sign());
    await keypad();
    // 'Below' has a `SignatureModal` too, so the panel could move there when 'Above' closes. The
    // signature must end instead, because its own screen is gone.
    act(() => back());
    expect(await outcome).toBeUndefined();
    await keypadGone();
  });

  test('the panel waits while an approval covers its screen', async () => {
    const signatureStore = openScreens();
    act(() => navigate(OobRoutes.VALIDATE_TRANSACTION, { onTransactionRefused: () => {} }));
    void signatureStore.startSign(sign());
    // `isVKVisible` says that the store wants the panel open, not that it is on the screen.
    // Waiting for it first gives the next line its meaning: the signature has reached the keypad,
    // and the approval alone hides it.
    await waitFor(() => expect(signatureStore.vkSignatureStore.isVKVisible).toBe(true));
    expect(isKeypadOpen()).toBe(false);
    act(() => back());
    await keypad();
  });

  test('the panel opens on the next screen that can show it, if the present one can’t', async () => {
    const signatureStore = openScreens();
    act(() => navigate('Elsewhere'));
    // Unlike the screen in the first test of this group, 'Elsewhere' has no panel that could close
    // with it. The signature stays open after the step back, and 'Below' shows the keypad.
    void signatureStore.startSign(sign());
    await waitFor(() => expect(signatureStore.vkSignatureStore.isVKVisible).toBe(true));
    act(() => back());
    await keypad();
  });
});

test('a signed order has no outcome if the session ends before the answer', async () => {
  const bank = start();
  const forgetChanged = jest.fn();
  const outcome = bank.signatureStore.sendSigned({
    request: sign(),
    // Ends the session while `send` is running. `sendOnce` has made its session check just before,
    // so it drops the answer and returns before it reaches `forgetChanged`.
    send: async () => {
      RequestServiceBase.abortAll();
      return Either.left(new UnansweredError());
    },
    forgetChanged,
  });
  await keypad();
  typeSecretCode(bank);
  expect(await outcome).toBeUndefined();
  expect(forgetChanged).not.toHaveBeenCalled();
});

test.each([
  ['csa_bloque', {}, 'csa_bloque', /codes? Sécurité erronés/i],
  ['ailleurs', {}, 'ailleurs', /momentanément indisponible/],
  ['', { sas_prefix: '@ailleurs.example' }, 'err_tech', /momentanément indisponible/],
  ['', { sas_prefix: '.ailleurs.example' }, 'err_tech', /momentanément indisponible/],
  ['', { sas_prefix: '//ailleurs.example' }, 'err_tech', /momentanément indisponible/],
  ['', { action_level: '200' }, 'oob_non_enrole', /l'activation d'un Vigilo\.$/],
] as const)('refusal %p and request %p are reported as %p', async (refusal, request, reason, message) => {
  const { signatureStore, refuseSignature, log } = start();
  // Each attempt sets the refusal anew. The attempt for a page of the bank comes first, because it
  // must leave no message, which could not be seen if the other one had already opened it.
  const attempt = (fromBridge: boolean) => {
    if (refusal) {
      refuseSignature(refusal);
    }
    return signatureStore.startSign(sign(request), fromBridge);
  };
  expect(await attempt(true)).toEqual(Either.left({ reason }));
  expect(signatureStore.errorSignatureStore.isErrorVisible).toBe(false);
  expect(await attempt(false)).toEqual(Either.left({ reason }));
  expect(await screen.findByText(message)).toBeOnTheScreen();
  fireEvent.press(button('Fermer'));
  await waitFor(() => expect(signatureStore.errorSignatureStore.isErrorVisible).toBe(false));
  // None of these reasons may come after a request for an approval, which the customer would then
  // find on their phone.
  expect(log('oob_sendsign.json')).toEqual([]);
});

test.each<[string, { body: string } | { status: number }]>([
  ['comes without its data', { body: '{"commun":{"statut":"OK"},"donnees":null}' }],
  ['does not come', { status: 503 }],
])('the customer reads one message if the answer %s', async (_, fault) => {
  const advise = jest.fn();
  // `advise` stands for the message that the transport shows by itself. The store shows its own
  // here, so a call would mean that the customer reads two.
  RequestServiceBase.setErrorHandler(advise);
  const { signatureStore, fail } = start();
  fail('sign_info.json', { ...fault, times: 1 });
  expect(await signatureStore.canSign({ signInfoParams: { action_level: '50' } })).toBe(false);
  expect(await screen.findByText(/momentanément indisponible/)).toBeOnTheScreen();
  expect(advise).not.toHaveBeenCalled();
});

test('a tablet asks for no activation if the bank can not say whether there is a registered phone', async () => {
  const tablet = jest.replaceProperty(ZQDeviceInfo, 'IS_TABLET', true);
  const { signatureStore, fail } = start();
  // The newest fault comes first: the first answer says that a phone approves, the second one fails.
  fail('sign_info.json', { status: 503, times: 1 });
  fail('sign_info.json', { body: JSON.stringify(success({ sign_proc: 'OOB' })), times: 1 });
  const answer = await signatureStore.canSign({ signInfoParams: { action_level: '200' } });
  // Restored before the expectations, so that a failed one doesn't leave the following tests on a
  // tablet.
  tablet.restore();
  expect(answer).toBe(false);
  expect(await screen.findByText(/momentanément indisponible/)).toBeOnTheScreen();
  expect(screen.queryByText(/activer le Vigilo/)).toBeNull();
});

test('a tablet shows a message if the bank can not say which phone is registered', async () => {
  const advise = jest.fn();
  RequestServiceBase.setErrorHandler(advise);
  const { signatureStore, fail } = start();
  fail('sign_info.json', { status: 503, times: 1 });
  // Here the caller gets only null and shows nothing, so the message has to come from the
  // transport, and exactly once.
  expect(await signatureStore.getSignTerminalName({ action_level: '200' })).toBeNull();
  expect(advise).toHaveBeenCalledTimes(1);
});

test.each([
  ['the customer reads one message if a signature can not start', false],
  ['a page reads the reason if the signature that it asks for can not start', true],
])('%s', async (_, fromBridge) => {
  const advise = jest.fn();
  RequestServiceBase.setErrorHandler(advise);
  const { signatureStore, fail } = start();
  fail('sign_info.json', { status: 503, times: 1 });
  expect(await signatureStore.startSign(sign(), fromBridge)).toEqual(Either.left({ reason: 'err_tech' }));
  // `sign` calls `showReason` only if the signature isn't for a page of the bank. The page has the
  // reason in the outcome and must show it itself.
  expect(signatureStore.errorSignatureStore.isErrorVisible).toBe(!fromBridge);
  expect(advise).not.toHaveBeenCalled();
});

test.each([
  ['sent', 'Envoyer', 'send.json'],
  ['checked', 'Valider', 'check.json'],
])('shows one message if a code can not be %s, even if another order has ended', async (_, name, path) => {
  const advise = jest.fn();
  RequestServiceBase.setErrorHandler(advise);
  const { signatureStore, fail, hold, log, messages } = start('10000006');
  const outcome = signatureStore.startSign(sign());
  await waitFor(() => expect(button('Envoyer')).toBeOnTheScreen());
  // A code can be checked only after it was sent, so this case goes through the sending first,
  // while the service still works. The fault is set afterwards.
  if (name === 'Valider') {
    fireEvent.press(button('Envoyer'));
    const field = await screen.findByLabelText('Code de sécurité à 6 caractères');
    fireEvent.changeText(field, messages()[0].code.toLowerCase());
  }
  fail(path, { status: 503 });
  const release = hold(path);
  fireEvent.press(button(name));
  // The request must have left before the next line, which silences earlier requests. If it left
  // later, the test would pass without trying the case.
  await waitFor(() => expect(log(path)).toHaveLength(1));
  // `sign` makes the same call when a signature succeeds, so this stands for another order that
  // ends while the customer waits for this one.
  RequestServiceBase.silenceEarlierReads();
  act(release);
  expect(await outcome).toEqual(Either.left({ reason: 'err_tech' }));
  expect(await screen.findByText(/momentanément indisponible/)).toBeOnTheScreen();
  expect(advise).not.toHaveBeenCalled();
});

test('shows that the keypad of a signature failed, even if a page asks for it right after another one', async () => {
  const advise = jest.fn();
  RequestServiceBase.setErrorHandler(advise);
  const bank = start();
  const { signatureStore, fail } = bank;
  const first = signatureStore.startSign(sign(), true);
  await keypad();
  typeSecretCode(bank);
  await first;
  // Set only now, because the first signature needed a working keypad.
  fail('gen_crypto.json', { status: 503 });
  // No press comes between the two signatures, and the success of the first has silenced earlier
  // requests. `noteAct` at the start of `sign` marks the second as a new act, so its failure is
  // shown.
  void signatureStore.startSign(sign(), true);
  await waitFor(() => expect(advise).toHaveBeenCalledTimes(1));
});

test('each operation without a token needs its own code by SMS, and a wrong code can be corrected', async () => {
  // A page of the bank can name another path for the services.
  const sas_prefix = '/acces';
  const { signatureStore, messages, judge, log } = start('10000006');
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions');
  const field = () => screen.getByLabelText('Code de sécurité à 6 caractères');
  for (const count of [1, 2]) {
    const outcome = signatureStore.startSign(sign({ sas_prefix }));
    await waitFor(() => expect(button('Envoyer')).toBeOnTheScreen());
    fireEvent.press(button('Envoyer'));
    fireEvent.press(button('Envoyer'));
    await waitFor(() => expect(field()).toBeOnTheScreen());
    // Two presses on the button count as one request: the log has one entry after the first round
    // and two after the second.
    expect(log(`${sas_prefix}/sec/csa/send.json`)).toHaveLength(count);

    fireEvent.changeText(field(), 'abcde1');
    fireEvent.press(button('Valider'));
    expect(await screen.findByText(/saisi est incorrect/)).toBeOnTheScreen();
    expect(announce).toHaveBeenCalledTimes(count);
    // The message about the wrong code goes when the customer returns to the field, so it doesn't
    // stand beside the new code.
    fireEvent(field(), 'focus');
    expect(screen.queryByText(/saisi est incorrect/)).toBeNull();

    const { code } = messages()[count - 1];
    fireEvent.changeText(field(), code.toLowerCase());
    fireEvent.press(button('Valider'));
    const signed = { code, context: '', csa_op: 'sign' };
    expect(await outcome).toEqual(Either.right(signed));
    expect(judge(signed)).toBeUndefined();
    // Each round checks a wrong code and then the right one, which makes 2 entries after the first
    // round and 4 after the second.
    expect(log(`${sas_prefix}/sec/csa/check.json`)).toHaveLength(2 * count);
  }
});

test('a code that was sent still counts when the panel opens again, but not after a refusal', async () => {
  const { signatureStore, refuseSignIn } = start('10000006');
  const request = sign({ b64_jeton_transaction: '+/9hYmM=' });
  const first = signatureStore.startSign(request);
  await waitFor(() => expect(button('Envoyer')).toBeOnTheScreen());
  fireEvent.press(button('Envoyer'));
  const field = () => screen.findByLabelText('Code de sécurité à 6 caractères');
  // This code is typed but never checked. The second panel must start with an empty field,
  // although it skips the sending.
  fireEvent.changeText(await field(), 'FGHIJ2');
  fireEvent.press(button("Fermer l'infobulle"));
  expect(await first).toBeUndefined();

  const second = signatureStore.startSign(request);
  // The field appears without a press on 'Envoyer', because a code was already sent for the same
  // token.
  await waitFor(() =>
    expect(screen.getByLabelText('Code de sécurité à 6 caractères')).toHaveProp('value', ''),
  );
  fireEvent.changeText(await field(), 'ABCDE1');
  refuseSignIn({ raison: 'csa_expire' });
  fireEvent.press(button('Valider'));
  expect(await second).toEqual(Either.left({ reason: 'csa_expire' }));
  expect(await screen.findByText(/renouveler l'opération/)).toBeOnTheScreen();

  // After the refusal, the same token no longer counts as having a code, so the panel starts with
  // the sending again.
  void signatureStore.startSign(request);
  await waitFor(() => expect(button('Envoyer')).toBeOnTheScreen());
});

test('a late answer leaves the next panel open, and a code that is sent at the second try signs', async () => {
  const { signatureStore, hold, fail, messages } = start('10000006');
  const field = () => screen.findByLabelText('Code de sécurité à 6 caractères');
  const former = signatureStore.startSign(sign());
  await waitFor(() => expect(button('Envoyer')).toBeOnTheScreen());
  fireEvent.press(button('Envoyer'));
  fireEvent.changeText(await field(), messages()[0].code);
  const release = hold('check.json');
  fireEvent.press(button('Valider'));
  fireEvent.press(button("Fermer l'infobulle"));
  expect(await former).toBeUndefined();

  const next = signatureStore.startSign(sign());
  await waitFor(() => expect(button('Envoyer')).toBeOnTheScreen());
  await act(async () => release());
  // Nothing marks the moment at which a late answer has been handled, so the test leaves it 50 ms
  // to close the wrong panel.
  await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
  expect(signatureStore.csaSignatureStore.isCsaVisible).toBe(true);

  const refusal = success({ unavailibility_reason: 'ts_non_active' });
  fail('send.json', { body: JSON.stringify(refusal), times: 1 });
  fireEvent.press(button('Envoyer'));
  // The reason is in the store while the panel stays open. `withSmsCode` reads `errorReason` when
  // the panel closes, so the second sending must clear it. Otherwise a valid code would still end
  // as 'ts_non_active'.
  await waitFor(() => expect(signatureStore.errorSignatureStore.errorReason).toBe('ts_non_active'));
  fireEvent.press(button('Envoyer'));
  // The former signature has left its own message in the list, so the code of this one is the
  // last, not the first.
  fireEvent.changeText(await field(), messages().at(-1)!.code);
  fireEvent.press(button('Valider'));
  expect(await next).toEqual(Either.right(expect.objectContaining({ csa_op: 'sign' })));
});

describe('with an authenticator', () => {
  beforeAll(() => OobSDKWrapper.init('test', 'fr'));

  // The bank, the storage and the platform's profile must carry the same `seaId` for the phone to
  // count as active. The cache is dropped last, so that the SDK reads the new profile.
  const enrolled = () => {
    const bank = start();
    storage.User.setItem('seaId', bank.enrolPhone('10000001'));
    globalThis.__platform!.oobProfiles = [{ seaId: storage.User.getItem('seaId')!, status: 'ACTIVATED' }];
    OobSDKWrapper.invalidateCache();
    // `spyOn` returns the existing spy if there is one, with the calls of earlier tests.
    // `approval` expects exactly one call, so they must go.
    const opened = jest.spyOn(ReactNavigationHelper, 'push').mockClear();
    const approval = async () => {
      await waitFor(() => expect(opened).toHaveBeenCalledTimes(1));
      // The second argument of `push` holds the parameters of the approval's screen. Its callbacks
      // let a test decide in the customer's place.
      return opened.mock.calls[0][1] as Record<string, (value?: boolean) => boolean>;
    };
    return { ...bank, approval };
  };

  test('an approval signs its own operation once, and a second press sends nothing', async () => {
    const { bank, signatureStore, approval, answerOnPhone, judge } = enrolled();
    const { signatures } = bank.world;
    const token = signatures.prepare(bank.world.customer('10000001')!, {
      type: 'VIREMENT',
      title: 'Virement',
      details: {},
    });
    // Keeps the caller's request unanswered until the test calls `answer`, so that the second
    // press falls into that time.
    let answer: (outcome: Either<Error, string>) => void = () => {};
    const send = jest.fn(
      () =>
        new Promise<Either<Error, string>>((resolve) => {
          answer = resolve;
        }),
    );
    const operation = { request: sign({ action_level: '200', b64_jeton_transaction: token }), send };
    const outcome = signatureStore.sendSigned(operation);
    const { onTransactionApproved } = await approval();
    answerOnPhone('10000001');
    // False means that the screen doesn't go back by itself. `sendOnce` closes it once the
    // caller's request has been answered.
    expect(onTransactionApproved()).toBe(false);
    await waitFor(() => expect(send).toHaveBeenCalledTimes(1));
    // The wait above is needed: the step enters `sending` only when `send` starts. From then on,
    // `sendSigned` returns undefined without asking the bank.
    expect(await signatureStore.sendSigned(operation)).toBeUndefined();
    answer(Either.right('done'));
    expect(await outcome).toEqual(Either.right('done'));
    const [[signed]] = send.mock.calls as unknown as [[object]];
    // A wrong token is refused without using up the signature, so the next line still succeeds.
    // The third call fails because the second has used it.
    expect(judge(signed, { token: 'YWJj', level: 200 })).toBe('signature_invalide');
    expect(judge(signed, { token, level: 200 })).toBeUndefined();
    expect(judge(signed, { token, level: 200 })).toBe('signature_invalide');
  });

  test.each([
    ['refused', 'onTransactionRefused', true, undefined],
    ['left', 'onBackPress', undefined, undefined],
    ['not possible', 'onTransactionRefused', false, Either.left({ reason: 'err_tech' })],
  ] as const)('the signature ends if the approval is %s', async (_, callback, value, expected) => {
    const { signatureStore, approval, log } = enrolled();
    const outcome = signatureStore.startSign(sign({ action_level: '100' }), true);
    const callbacks = await approval();
    // The first callback decides. The approval that follows must change neither the outcome nor
    // what the bank is told.
    callbacks[callback](value);
    callbacks.onTransactionApproved();
    expect(await outcome).toEqual(expected);
    // A refusal has already ended the request at the bank.
    await waitFor(() => expect(log('oob_abortsign.json')).toHaveLength(value ? 0 : 1));
  });

  test.each([
    ['oob_sendsign.json', ({ startSign }: SignatureStore) => startSign(sign({ action_level: '200' }))],
    ['sign_info.json', ({ canSign }: SignatureStore) => canSign({ signInfoParams: { action_level: '200' } })],
  ])('shows no failure of %s to the next customer', async (path, ask) => {
    const { signatureStore, hold, log } = enrolled();
    const release = hold(path);
    const outcome = ask(signatureStore);
    await waitFor(() => expect(log(path)).toHaveLength(1));
    // The session ends while the request is held, and the answer comes after it. A signature then
    // gives undefined and a check gives false, which `toBeFalsy` covers together.
    RequestServiceBase.abortAll();
    release();
    expect(await outcome).toBeFalsy();
    expect(signatureStore.errorSignatureStore.isErrorVisible).toBe(false);
  });

  test('no approval opens if the bank prepares it without its number', async () => {
    const { signatureStore, changeAnswer } = enrolled();
    // Without a number, the approval could be neither followed nor cancelled, so `withApproval`
    // ends with 'err_tech' before it opens a screen.
    changeAnswer('oob_sendsign.json', { 'donnees.id-transaction': null });
    expect(await signatureStore.startSign(sign({ action_level: '100' }))).toEqual(
      Either.left({ reason: 'err_tech' }),
    );
    expect(ReactNavigationHelper.push).not.toHaveBeenCalled();
  });

  test('an approval can’t be given later if the customer has left it or the signature has ended', async () => {
    const { signatureStore, approval, answerOnPhone, log } = enrolled();
    const leave = async (isGivenUp: boolean) => {
      void signatureStore.startSign(sign({ action_level: '100' }));
      const { onBackPress } = await approval();
      if (isGivenUp) {
        // Here the signature has ended before the customer leaves the approval. The bank must
        // still be told, or the approval would stay open with nothing waiting for it.
        signatureStore.reset();
      }
      onBackPress();
    };
    await leave(false);
    // `withApproval` doesn't wait for the cancellation, so the signature can end earlier. The test
    // waits for the bank's answer before it looks for approvals that the phone could still give.
    await waitFor(() => expect(log('oob_abortsign.json')[0]?.status).toBe(200));
    expect(answerOnPhone('10000001')).toEqual([]);

    jest.mocked(ReactNavigationHelper.push).mockClear();
    await leave(true);
    await waitFor(() => expect(log('oob_abortsign.json')[1]?.status).toBe(200));
    expect(answerOnPhone('10000001')).toEqual([]);
  });
});

test.each<[string, (store: SignatureStore) => Promise<unknown>, unknown]>([
  ['the check', ({ canSign }) => canSign({ signInfoParams: { action_level: '200' } }), false],
  ['a signature', ({ startSign }) => startSign(sign()), Either.left({ reason: 'err_tech' })],
])('%s fails without a proposal to activate the phone if its SDK stays silent', async (_, ask, outcome) => {
  const { signatureStore, signBy, log } = start();
  // Makes the bank ask for an approval even at level 50, so that the signature, too, has to ask
  // the SDK.
  signBy('OOB');
  const limit = jest.replaceProperty(oobModule, 'limitInMs', 10);
  const isActivated = jest.spyOn(OobSDKWrapper, 'isCurrentProfileActivated');
  // This promise never settles, so only the limit of 10 ms ends the wait. It replaces a single
  // call, and the later check gets its own answer.
  isActivated.mockReturnValueOnce(new Promise(() => {}));
  expect(await ask(signatureStore)).toEqual(outcome);
  expect(await screen.findByText(/momentanément indisponible/)).toBeOnTheScreen();
  expect(screen.queryByText(/Vigilo/)).toBeNull();
  expect(log('oob_sendsign.json')).toEqual([]);

  // The next press works, because the SDK has answered by then.
  isActivated.mockResolvedValueOnce(true);
  expect(await signatureStore.canSign({ signInfoParams: { action_level: '200' } })).toBe(true);
  limit.restore();
});

test('a customer without an authenticator can activate one before an operation that needs it', async () => {
  const { signatureStore, refuseSignature } = start();
  const onSuccess = jest.fn();
  const check = (action_level: SignRequest['action_level']) =>
    signatureStore.canSign({ signInfoParams: { action_level }, oobModalOptions: { onSuccess } });
  expect(await check('50')).toBe(true);
  refuseSignature('sign_interdite');
  expect(await check('50')).toBe(false);
  expect(await screen.findByText(/rapprocher de votre agence\.$/)).toBeOnTheScreen();
  fireEvent.press(button('Fermer'));
  // The result is false although the customer is offered an activation: the operation can't go on
  // now. `onSuccess` runs when they press 'Valider' in that offer.
  expect(await check('200')).toBe(false);
  fireEvent.press(await screen.findByRole('button', { name: 'Valider' }));
  expect(onSuccess).toHaveBeenCalledTimes(1);
});

test('an order that needs an authenticator only shows the offer to activate one', async () => {
  const { signatureStore } = start();
  const send = jest.fn();
  const request = sign({ action_level: '200' });
  // An empty `enrolment` is enough to have `sendSigned` check first. When the check fails, it
  // returns undefined before `sign` runs, so the offer isn't joined by an error message.
  expect(await signatureStore.sendSigned({ request, enrolment: {}, send })).toBeUndefined();
  expect(await screen.findByText(/activant le Vigilo/)).toBeOnTheScreen();
  expect(signatureStore.errorSignatureStore.isErrorVisible).toBe(false);
});
