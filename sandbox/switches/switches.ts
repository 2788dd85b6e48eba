import type { Card } from '../accounts/Card';
import type { Refusal } from '../authentication/refusals';
import type { FurtherSteps, Procedure } from '../authentication/stepUpDemand';
import type { ZonePage } from '../envelope';
import type { Procedure as SignatureProcedure } from '../signature/Signatures';
import type { Order } from '../transfers/Order';
import { changeOrder } from '../transfers/transferMoney';
import { OPERATIONS, type OperationName } from '../vigilo/operations';
import type { Customer } from '../world/Customer';
import { addDays } from '../world/days';
import type { World } from '../world/World';
import type { Faults } from './Faults';
import type { RequestLog } from './RequestLog';

type Bank = { readonly world: World; faults: Faults; log: RequestLog; reset: () => void };

/**
 * What a test can do to the bank, in process or as POST /sandbox/NAME with the arguments as a JSON list. Paths are
 * named by their end ("liste-prestations-authsec.json"); an empty path means all of them.
 */
export const createSwitches = (bank: Bank) => ({
  /** The requests so far, oldest first, without secret codes. */
  log: (path?: string) => bank.log.read(path),
  fail: bank.faults.fail,
  /**
   * Used like `fail`, but the bank has done what it was asked when its answer gets lost. With `isLineBroken` the device
   * sends the request again by itself, as on a real line, and gets the bank's answer to that.
   */
  loseAnswer: bank.faults.loseAnswer,
  /**
   * Puts other values into an answer, by the path of their field: { "donnees.comptes.0.libelle": "Compte" }. Without a
   * number, a path through a list means every row. With `{ times: 1 }` only the next answer is changed.
   */
  changeAnswer: bank.faults.changeAnswer,
  /** Has answers say null for a field, in every row of a list: "donnees.listeDesOrdres.montantToDisplay". */
  leaveOut: bank.faults.leaveOut,
  delay: bank.faults.delay,
  /** Keeps the answers back until `release`, or until the function that it gives is called. */
  hold: bank.faults.hold,
  release: bank.faults.release,
  /** No path is slow or faulty any more. */
  repair: bank.faults.clear,
  /** The next request of each signed-in customer meets a step-up demand. */
  endSession: () => bank.world.sessions.endAll(),
  /** What step-up demands offer from now on, and the prefix under which the sign-in then answers ("/acces"). */
  offer: (procedures: Procedure[], prefix = '') => {
    bank.world.stepUp = { procedures, prefix };
  },
  /**
   * Has these steps follow every sign-in, one after the other: `[[{ type_proc: 'auth_csa', priorite: 1 }]]`. The bank can
   * ask for them in a refusal, or only when the next request comes.
   */
  addSteps: (steps: FurtherSteps['steps'], demandedIn: FurtherSteps['demandedIn'] = 'answer') => {
    bank.world.furtherSteps = { steps, demandedIn };
  },
  /** The token of a device is accepted, but reaches no higher level than this one. */
  limitDeviceTokens: (level: number) => {
    bank.world.tokenLevel = level;
  },
  /** The bank knows no device any more: what customers see before they sign in fails, and their number is asked for. */
  expireDevices: () => bank.world.deviceTokens.clear(),
  /** The next sign-in is refused, whatever its code, key or token; what customers see before it is not. */
  refuseSignIn: (refusal: Refusal) => {
    bank.world.refusals.push(refusal);
  },
  /**
   * The next sign-in, or the next step of one, succeeds, but holds its customer in a security zone until the zone's page
   * lets them go. The page '/swm/zone-fermante.html' also closes itself.
   */
  checkAfterSignIn: (page: ZonePage = { isHidden: false, url: '/swm/zone-securite.html' }) => {
    bank.world.zones.push({ name: 'NOUVEL_APPAREIL', page });
  },
  /** What the bank knows of a customer is different from now on: without the right "VII" they transfer nothing. */
  changeCustomer: (customerNumber: string, file: Partial<Omit<Customer, 'number' | 'accounts'>>) => {
    Object.assign(findCustomer(bank, customerNumber), file);
  },
  /** Something about a card is different from now on; see sandbox/accounts/Card.ts. */
  changeCard: (lastDigits: string, changes: Partial<Omit<Card, 'number'>>) => {
    const cards = bank.world.customers.flatMap(({ accounts }) =>
      accounts.flatMap((account) => account.cards),
    );
    Object.assign(cards.find(({ number }) => number.endsWith(lastDigits)) ?? {}, changes);
  },
  /** The digits of a keypad in the order of its keys. */
  keypad: (cryptogram: string) => bank.world.keypads.find(cryptogram)?.digits ?? null,
  /** The SMS that customers received, oldest first. */
  messages: () => bank.world.messages,
  /** A customer agrees to sign in by biometrics; gives the proof that their phone keeps. */
  agreeToBiometrics: (customerNumber: string) =>
    bank.world.deviceKeys.agree(findCustomer(bank, customerNumber)),
  /** The next proof of consent is signed, but the bank does not take it. */
  refuseConsent: (status: string) => {
    bank.world.consents.refusals.push(status);
  },
  /** The next answer that should bring a key for biometrics says why there is none ("forbidden_terminal"). */
  refuseDeviceKey: (status: string) => {
    bank.world.deviceKeys.refusals.push(status);
  },
  /** A customer's phone may approve operations from now on; gives the identifier that it keeps. */
  enrolPhone: (customerNumber: string) => bank.world.phones.enrol(findCustomer(bank, customerNumber)),
  /** The next customer who asks may not activate a phone, for this reason ("ts_non_enrole"). */
  refuseActivation: (reason: string) => {
    bank.world.phones.refusals.push(reason);
  },
  /** The activation codes that were sent are too old from now on. */
  expireActivationCodes: () => bank.world.activationCodes.expire(),
  /** Withdraws a customer's phones: they approve nothing any more. */
  revokePhones: (customerNumber: string) => bank.world.phones.revoke(findCustomer(bank, customerNumber)),
  /** Gives a customer an operation to approve; gives its identifier. */
  askForApproval: (customerNumber: string, operation: OperationName = 'beneficiary') =>
    bank.world.approvals.ask(findCustomer(bank, customerNumber), OPERATIONS[operation]),
  /** A customer approves or refuses, on their registered phone, all that waits for them; gives what it was. */
  answerOnPhone: (customerNumber: string, isAccepted = true) =>
    bank.world.approvals.answerAll(findCustomer(bank, customerNumber), isAccepted),
  /** Everybody signs by it from now on, whatever the operation; nothing brings the usual ones back. */
  signBy: (procedure?: SignatureProcedure) => {
    bank.world.signatures.procedure = procedure;
  },
  /** The next customer who wants to sign can't, for this reason ("csa_bloque"). */
  refuseSignature: (reason: string) => {
    bank.world.signatures.refusals.push(reason);
  },
  /**
   * The next connections to other banks answer so many times that they are under way before they give the address
   * where the customer signs in; refused ones give none.
   */
  delayBankConnections: (pendingAnswers: number, isRefused = false) => {
    bank.world.connections.next = { pendingAnswers, isRefused };
  },
  /** The next content that should open for its customer's device only opens for nobody. */
  spoilEncryption: () => {
    bank.world.productKeys.spoiled++;
  },
  /** The next answer about housing-savings transfers only says why there is none. */
  explainPelFailure: (message: string) => {
    bank.world.pelTransfers.explanations.push(message);
  },
  /** The next list of transfer orders lacks the permanent ones, and says so. */
  loseOrders: () => {
    bank.world.transfers.incompleteLists.push(true);
  },
  /** Changes an order as the bank's site does. Its reason names it: ["10000001", "Loyer", { "amount": 80000 }]. */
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
  /** From now on, the list of transfer orders shows each new order one answer late. */
  delayOrders: () => {
    bank.world.transfers.isListLate = true;
  },
  /** From now on, the bank books transfers this many days after the day asked for. */
  delayBooking: (days: number) => {
    bank.world.transfers.bookingDelay = days;
  },
  /** Midnight passes in Paris: the bank takes no more orders for the day before. */
  startNextDay: () => {
    bank.world.today = addDays(bank.world.today, 1);
  },
  /** Whom a push reaches: for each installation, the statistics identifiers of its customers. */
  pushRecipients: () => bank.world.pushEnrolments.list(),
  /** Gives a zone an advert, whoever looks; see sandbox/adverts/contents.ts for their identifiers. */
  advertise: (zone: string, contentId: string) => {
    bank.world.adverts.forAll[zone] = contentId;
  },
  setRemoteFlag: (key: string, value: unknown) => {
    bank.world.remoteConfig[key] = value;
  },
  /** How many operations one answer holds at most. */
  setOperationsPerBatch: (count: number) => {
    bank.world.operationsPerBatch = count;
  },
  /** Everything as at the start. */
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
