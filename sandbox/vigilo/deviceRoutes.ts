/*
 * Plays the bank's side of approvals by phone, keeping its state in `world.phones` and
 * `world.approvals`. A phone starts with `enrol`, then goes through `activationData`, `activate`
 * and repeated `progress` requests until it counts as active. Most requests reach the last route,
 * which finds the phone by `seaId` and passes it to the entry of `questions` named in the path.
 * Accepting an operation takes two requests: `interceptAction` checks the secret code and marks
 * the approval, and only then can `accept` succeed.
 */
import { refusalOfCode } from '../authentication/secretCode';
import { bankRoutes } from '../bankRoutes';
import { readForm } from '../readForm';
import { hasKeys, inBase64, json, keypadCodes, one, text, token } from '../requests/forms';
import { inOrder } from '../requests/rules';
import type { World } from '../world/World';
import { toContext, toTransactionInfo } from './describe';
import type { Phone } from './Phones';

/**
 * Refusals also travel with HTTP status 200, so only the return code tells them from a success.
 */
const answer = (sdkReturnCode: string, sdkReturnLabel: string, data: object = {}) => ({
  sdkReturnCode,
  sdkReturnLabel,
  ...data,
});
const done = (data?: object) => answer('00', 'OK', data);
const REFUSED = answer('93', 'ERROR_TRS_NOT_AVAILABLE');
const TECHNICAL = answer('99', 'ERROR_TECHNICAL');
const UNKNOWN = answer('16', 'UNKNOWN_PROFILE');
const REVOKED = answer('98', 'ERROR_REVOKED_STATUS');

/** Answers to the SDK's questions about a phone that the server knows. */
const questions: Record<string, (world: World, phone: Phone, form: URLSearchParams) => object> = {
  // Serves two steps: with the type `CHECK_OTP` it checks the code together with its token,
  // otherwise it stores the device name.
  activationData: ({ phones }, phone, form) => {
    if (form.get('type') === 'CHECK_OTP') {
      const code = phones.checkCode(phone, form.get('ACTIVATION_CODE') ?? '', form.get('JETON_CA') ?? '');
      return answer(code, code === '00' ? 'OK' : 'KO');
    }
    phone.name = form.get('DEVICE_NAME') ?? undefined;
    return done();
  },
  activate: (_, phone) => {
    if (!phone.isCodeAccepted) {
      return answer('07', 'WARNING_ACTIVATION_FAILURE');
    }
    // The first `progress` request reports this 40 with code 05 and moves the value to 100. The
    // second reports 100 with code 00, and that request activates the phone.
    phone.progress = 40;
    return done();
  },
  progress: ({ phones }, phone) => {
    const progress = phones.advance(phone);
    const data = { sdkDataResponseList: [{ key: 'progress', value: String(progress) }] };
    if (progress === undefined) {
      return TECHNICAL;
    }
    return progress === 100 ? done(data) : answer('05', 'DOWNLOAD_CONF_SDK_IN_PROGRESS', data);
  },
  // Only an activation that is still under way can be cancelled. A phone that is already active is
  // removed with `deactivate`.
  cancelActivation: ({ phones }, phone) => {
    if (phone.status !== 'WAITING_CA') {
      return TECHNICAL;
    }
    phones.remove(phone);
    return done();
  },
  deactivate: ({ phones }, phone) => {
    phones.remove(phone);
    return done();
  },
  information: (_, phone, form) => {
    const values: Record<string, string> = { terminalName: phone.name ?? 'Unknown', seaId: phone.id };
    return done({
      sdkDataResponseList: form.getAll('keys').map((key) => ({ key, value: values[key] ?? 'Unknown' })),
    });
  },
  rename: (_, phone, form) => {
    phone.name = form.get('terminalName') ?? phone.name;
    return done();
  },
  transactions: ({ approvals }, phone, form) => {
    // Asking for `PENDING` also brings operations that timed out or were canceled. Without it, the
    // phone gets those that were answered on it.
    const found = approvals.listFor(phone.id, form.getAll('statuses').includes('PENDING'));
    return phone.status === 'REVOKED'
      ? REVOKED
      : done({ sdkTransactionInfosList: found.map(toTransactionInfo) });
  },
  contexts: ({ approvals, phones }, phone, form) => {
    const approval = approvals.find(form.get('transactionIds') ?? '');
    // `ownerOf` returns nobody unless the phone is activated, so a revoked phone ends up here even
    // for its former owner's operations. The status then decides which code it gets.
    if (!approval || approval.customer !== phones.ownerOf(phone.id)) {
      return phone.status === 'REVOKED' ? REVOKED : REFUSED;
    }
    const signIn = approvals.signInBefore(approval);
    // With code 89, the label carries the id of the sign-in to approve first. Repeated requests
    // get the same id until that sign-in is accepted.
    return signIn ? answer('89', signIn) : done({ sdkContextList: [toContext(approval)] });
  },
  // Fails unless the operation is still pending and `interceptAction` has taken the right code for
  // it. A refusal needs no code.
  accept: ({ approvals }, phone, form) =>
    approvals.answer(form.get('contextIds') ?? '', phone.id, true) ? done() : REFUSED,
  refuse: ({ approvals }, phone, form) =>
    approvals.answer(form.get('contextIds') ?? '', phone.id, false) ? done() : REFUSED,
  notify: () => done(),
};

const DEVICE = '/eipengine/rest/oobDevice';

const acceptance = json(
  '{"interceptAction":{"seaId":"…","transactionId":"…","seaTerminalInformation":{}}}',
  (record: { interceptAction: object }) =>
    hasKeys(record, 'interceptAction') &&
    hasKeys(record.interceptAction, 'seaId', 'transactionId', 'seaTerminalInformation'),
);

/** Out-of-band server, which only the customers' phones call. */
export const deviceRoutes = bankRoutes()
  .takesDirectly(
    {
      codsec: keypadCodes,
      cryptocvcs: token,
      vk_op: one('sign'),
      n10_id_sse: text,
      n10_id_transaction: text,
      b64_json: inBase64(acceptance),
    },
    inOrder,
  )
  .post(`${DEVICE}/interceptAction`, async (c) => {
    const form = await readForm(c.req);
    return c.json({ response: { returnCode: interceptAction(c.var.world, form) } });
  })
  .forSdk()
  .post(`${DEVICE}/enrol`, (c) =>
    c.json(done({ sdkDataResponseList: [{ key: 'seaId', value: c.var.world.phones.begin().id }] })),
  )
  .forSdk()
  .post(`${DEVICE}/profiles`, async (c) => {
    const { phones, approvals } = c.var.world;
    const seaIds = (await readForm(c.req)).getAll('seaIds');
    // Ids of phones that aren't registered are left out, so two ids of which one was removed give
    // one profile. Only an empty result is answered as unknown.
    const sdkProfileList = seaIds.flatMap((seaId) => {
      const status = phones.find(seaId)?.status;
      return status ? [{ seaId, status, nbPendingTrs: String(approvals.listFor(seaId, true).length) }] : [];
    });
    return c.json(sdkProfileList.length > 0 ? done({ sdkProfileList }) : { ...UNKNOWN, sdkProfileList });
  })
  .forSdk()
  .post(`${DEVICE}/:question`, async (c) => {
    // The routes above must stay before this one, because its path would match theirs too.
    const { world } = c.var;
    const form = await readForm(c.req);
    const ask = questions[c.req.param('question')];
    const phone = world.phones.find(form.get('seaId') ?? '');
    return ask ? c.json(phone ? ask(world, phone, form) : UNKNOWN) : c.notFound();
  });

/** Checks the secret code for one operation. If it is right, the phone can then accept the operation. */
const interceptAction = (world: World, form: URLSearchParams): string => {
  const phone = world.phones.find(form.get('n10_id_sse') ?? '');
  const approval = world.approvals.find(form.get('n10_id_transaction') ?? '');
  if (!phone || !approval || approval.customer !== world.phones.ownerOf(phone.id)) {
    return '99';
  }
  if (approval.status !== 'PENDING') {
    // An operation whose time is over gets 93, one that was already answered or canceled gets 97.
    return approval.status === 'TIMEOUT' ? '93' : '97';
  }
  const refusal = refusalOfCode(world, approval.customer, form);
  if (refusal === 'max_attempt_reached') {
    // Too many wrong codes cost this phone its owner in `ownerOf`, so it can no longer list or
    // answer operations.
    phone.status = 'REVOKED';
    return 'SEA_P_INT_01';
  }
  // A wrong code also resets the mark of an earlier right one.
  approval.isCodeTaken = !refusal;
  return refusal ? 'SEA_P_AUT_01' : '0';
};
