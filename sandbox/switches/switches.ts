import type { Card } from '../accounts/Card';
import type { Refusal } from '../authentication/refusals';
import type { FurtherSteps, Procedure } from '../authentication/stepUpDemand';
import type { ZonePage } from '../envelope';
import type { WrongRequests } from '../requests/WrongRequests';
import type { Procedure as SignatureProcedure } from '../signature/Signatures';
import type { Order } from '../transfers/Order';
import { changeOrder } from '../transfers/transferMoney';
import { OPERATIONS, type OperationName } from '../vigilo/operations';
import type { Customer } from '../world/Customer';
import { addDays } from '../world/days';
import type { World } from '../world/World';
import type { Faults } from './Faults';
import type { RequestLog } from './RequestLog';

type Bank = {
  readonly world: World;
  faults: Faults;
  log: RequestLog;
  wrongRequests: WrongRequests;
  reset: () => void;
};

/**
 * Returns the switches of a bank. Tests call them as functions, or as POST /sandbox/NAME with the
 * arguments as a JSON list. The end of a path is enough to name it ("liste-prestations-authsec.json"). An
 * empty path stands for all.
 */
export const createSwitches = (bank: Bank) => ({
  /** Returns the requests so far, the oldest first. Secrets are masked. */
  log: (path?: string) => bank.log.read(path),
  /**
   * Says that the test sends a service wrong parameters or headers on purpose. The bank still refuses them, but
   * the test doesn't fail.
   */
  expectWrongRequest: bank.wrongRequests.expect,
  fail: bank.faults.fail,
  /**
   * Loses the answer after the bank has done what it was asked. With `isLineBroken`, the device sends the
   * request again by itself, as it does in real life, and gets the bank's answer to that.
   */
  loseAnswer: bank.faults.loseAnswer,
  /**
   * Changes fields of an answer, each named by its path: { "donnees.comptes.0.libelle": "Compte" }. Without a
   * number, a path through a list changes every row. With `{ times: 1 }`, only the next answer changes.
   */
  changeAnswer: bank.faults.changeAnswer,
  /**
   * Sends null for a field. A path through a list concerns every row:
   * "donnees.listeDesOrdres.montantToDisplay".
   */
  leaveOut: bank.faults.leaveOut,
  delay: bank.faults.delay,
  /** Keeps the answers back until `release`, or until a call of the function that this returns. */
  hold: bank.faults.hold,
  release: bank.faults.release,
  /** Ends all faults and delays, and sends unchanged answers again. */
  repair: bank.faults.clear,
  /** Ends all sessions. The next request of each customer is answered with a demand to sign in. */
  endSession: () => bank.world.sessions.endAll(),
  /**
   * Sets the procedures that the bank offers when it demands a sign-in. With a prefix, such as "/acces", the
   * application must send the sign-in to an address under it.
   */
  offer: (procedures: Procedure[], prefix = '') => {
    bank.world.stepUp = { procedures, prefix };
  },
  /**
   * Adds steps to every sign-in, one after the other: `[[{ type_proc: 'auth_csa', priorite: 1 }]]`. The bank
   * can demand them in its answer, in a refusal, or only when the next request comes.
   */
  addSteps: (steps: FurtherSteps['steps'], demandedIn: FurtherSteps['demandedIn'] = 'answer') => {
    bank.world.furtherSteps = { steps, demandedIn };
  },
  /** Limits the level that a customer reaches with the token of their device. */
  limitDeviceTokens: (level: number) => {
    bank.world.tokenLevel = level;
  },
  /**
   * Makes the bank forget all devices. What customers see before they sign in then fails, and they must
   * type their number again.
   */
  expireDevices: () => bank.world.deviceTokens.clear(),
  /**
   * Refuses the next sign-in, whether it is by code, key or token. What customers see before
   * they sign in still works.
   */
  refuseSignIn: (refusal: Refusal) => {
    bank.world.refusals.push(refusal);
  },
  /**
   * Lets the next sign-in succeed, or the next step of one, but then holds the customer in a security zone
   * until its page lets them go. The page '/swm/zone-fermante.html' also closes itself.
   */
  stopAfterSignIn: (page: ZonePage = { isHidden: false, url: '/swm/zone-securite.html' }) => {
    bank.world.zones.push({ name: 'NOUVEL_APPAREIL', page });
  },
  /**
   * Changes what the bank knows of a customer. Without the right "VII", for example,
   * they can't transfer money.
   */
  changeCustomer: (customerNumber: string, file: Partial<Omit<Customer, 'number' | 'accounts'>>) => {
    Object.assign(findCustomer(bank, customerNumber), file);
  },
  /** Changes a card, named by its last digits. `sandbox/accounts/Card.ts` has the fields. */
  changeCard: (lastDigits: string, changes: Partial<Omit<Card, 'number'>>) => {
    const cards = bank.world.customers.flatMap(({ accounts }) =>
      accounts.flatMap((account) => account.cards),
    );
    Object.assign(cards.find(({ number }) => number.endsWith(lastDigits)) ?? {}, changes);
  },
  /** Returns the digits of a keypad in the order of its keys. */
  keypad: (cryptogram: string) => bank.world.keypads.find(cryptogram)?.digits ?? null,
  /** Returns the SMS that customers received, the oldest first. */
  messages: () => bank.world.messages,
  /** Has a customer agree to sign in by biometrics. Returns the proof that their phone stores. */
  agreeToBiometrics: (customerNumber: string) =>
    bank.world.deviceKeys.agree(findCustomer(bank, customerNumber)),
  /** Refuses the next consent to biometrics after the customer has signed it. */
  refuseConsent: (status: string) => {
    bank.world.consents.refusals.push(status);
  },
  /** Leaves out the next key for biometrics. The answer has this status instead ("forbidden_terminal"). */
  refuseDeviceKey: (status: string) => {
    bank.world.deviceKeys.refusals.push(status);
  },
  /**
   * Registers a phone on which the customer approves operations. Returns the
   * identifier that the phone stores.
   */
  enrolPhone: (customerNumber: string) => bank.world.phones.enrol(findCustomer(bank, customerNumber)),
  /** Refuses the next activation of a phone, for this reason ("ts_non_enrole"). */
  refuseActivation: (reason: string) => {
    bank.world.phones.refusals.push(reason);
  },
  /** Makes the activation codes that were sent so far expire. */
  expireActivationCodes: () => bank.world.activationCodes.expire(),
  /** Withdraws a customer's phones, so that these can no longer approve anything. */
  revokePhones: (customerNumber: string) => bank.world.phones.revoke(findCustomer(bank, customerNumber)),
  /** Asks a customer to approve an operation. Returns its identifier. */
  askForApproval: (customerNumber: string, operation: OperationName = 'beneficiary') =>
    bank.world.approvals.ask(findCustomer(bank, customerNumber), OPERATIONS[operation]),
  /**
   * Approves or refuses all operations that wait for a customer, as if on their registered phone.
   * Returns the identifiers.
   */
  answerOnPhone: (customerNumber: string, isAccepted = true) =>
    bank.world.approvals.answerAll(findCustomer(bank, customerNumber), isAccepted),
  /** Has all customers sign every operation by this procedure. Without an argument, they sign as usual. */
  signBy: (procedure?: SignatureProcedure) => {
    bank.world.signatures.procedure = procedure;
  },
  /** Makes the next signature impossible, for this reason ("csa_bloque"). */
  refuseSignature: (reason: string) => {
    bank.world.signatures.refusals.push(reason);
  },
  /**
   * Delays the next connections to other banks. Each first gets this many answers that it is still under way.
   * Only then comes the address at which the customer signs in, or a refusal without one.
   */
  delayBankConnections: (pendingAnswers: number, isRefused = false) => {
    bank.world.connections.next = { pendingAnswers, isRefused };
  },
  /** Encrypts the next content for a customer's device with a wrong key, so that no device can read it. */
  spoilEncryption: () => {
    bank.world.productKeys.spoiled++;
  },
  /**
   * Replaces the next answer about housing-savings transfers with a message that explains why there is none.
   */
  explainPelFailure: (message: string) => {
    bank.world.pelTransfers.explanations.push(message);
  },
  /**
   * Leaves the permanent orders out of the next list of transfer orders. The list says that it is incomplete.
   */
  loseOrders: () => {
    bank.world.transfers.incompleteLists.push(true);
  },
  /**
   * Changes a transfer order, as if on the bank's site. `reason` says which one:
   * ["10000001", "Loyer", { "amount": 80000 }].
   */
  changeOrder: (
    customerNumber: string,
    reason: string,
    changes: Partial<Pick<Order, 'amount' | 'day' | 'status'>>,
  ) => {
    const customer = findCustomer(bank, customerNumber);
    const order = bank.world.transfers.of(customer).find((known) => known.reason === reason);
    if (!order) {
      throw new Error(`${customer.name} has no order for "${reason}"`);
    }
    changeOrder(customer, order, changes);
  },
  /** Makes the list of transfer orders show each new order one answer late. */
  delayOrders: () => {
    bank.world.transfers.isListLate = true;
  },
  /** Makes the bank book transfers this many days after the requested day. */
  delayBooking: (days: number) => {
    bank.world.transfers.bookingDelay = days;
  },
  /** Passes midnight in Paris, so that the bank takes no more orders for the day before. */
  startNextDay: () => {
    bank.world.today = addDays(bank.world.today, 1);
  },
  /** Returns whom a push reaches: for each installation, the statistics identifiers of its customers. */
  pushRecipients: () => bank.world.pushEnrolments.list(),
  /** Shows an advert in a zone to every customer. `sandbox/adverts/contents.ts` has the identifiers. */
  advertise: (zone: string, contentId: string) => {
    bank.world.adverts.forAll[zone] = contentId;
  },
  setRemoteFlag: (key: string, value: unknown) => {
    bank.world.remoteConfig[key] = value;
  },
  /** Sets the maximum number of operations in one answer. */
  setOperationsPerBatch: (count: number) => {
    bank.world.operationsPerBatch = count;
  },
  /** Starts the whole bank again. */
  reset: () => bank.reset(),
});

const findCustomer = ({ world }: Bank, number: string) => {
  const customer = world.customer(number);
  if (!customer) {
    throw new Error(`The bank has no customer ${number}`);
  }
  return customer;
};

export type Switches = ReturnType<typeof createSwitches>;
