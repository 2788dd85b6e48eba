import { ProductKeys } from '../abm/ProductKeys';
import { Adverts } from '../adverts/Adverts';
import { Consents } from '../authentication/Consents';
import { DeviceKeys } from '../authentication/DeviceKeys';
import { Keypads } from '../authentication/Keypads';
import type { Refusal } from '../authentication/refusals';
import { SecurityCodes, type Message } from '../authentication/SecurityCodes';
import { LEVELS, Sessions } from '../authentication/Sessions';
import type { FurtherSteps, Procedure } from '../authentication/stepUpDemand';
import { seedCustomers } from '../customers';
import type { ZonePage } from '../envelope';
import { Connections } from '../external/Connections';
import { CashbackPartner } from '../home/CashbackPartner';
import { PelTransfers } from '../housing-savings/PelTransfers';
import { PushEnrolments } from '../push/PushEnrolments';
import { Signatures } from '../signature/Signatures';
import { Beneficiaries } from '../transfers/Beneficiaries';
import { NewBeneficiaries } from '../transfers/NewBeneficiaries';
import { Transfers } from '../transfers/Transfers';
import { Approvals } from '../vigilo/Approvals';
import { Phones } from '../vigilo/Phones';
import { Codes, type Demand } from '../wero/Codes';
import type { Customer } from './Customer';
import { dayOf, type Day } from './days';

/** Everything that the bank knows. Requests change it. A new world starts again with the seed customers. */
export class World {
  today: Day;
  readonly customers: Customer[];
  readonly sessions = new Sessions();
  readonly keypads = new Keypads();
  /** All SMS so far, oldest first. */
  readonly messages: Message[] = [];
  readonly securityCodes = new SecurityCodes(this.messages, 'Code Sécurité');
  readonly activationCodes = new SecurityCodes(this.messages, 'code d’activation');
  readonly deviceKeys = new DeviceKeys();
  readonly consents = new Consents();
  readonly phones = new Phones(this.activationCodes);
  readonly approvals = new Approvals(this.phones);
  readonly signatures = new Signatures();
  readonly productKeys = new ProductKeys();
  readonly codes = new Codes();
  readonly demands: Demand[] = [];
  readonly transfers: Transfers;
  readonly beneficiaries: Beneficiaries;
  readonly newBeneficiaries = new NewBeneficiaries();
  readonly pelTransfers = new PelTransfers();
  readonly connections = new Connections();
  readonly adverts = new Adverts();
  readonly cashbackPartner = new CashbackPartner();
  readonly pushEnrolments = new PushEnrolments();
  /** Tokens that devices received at a sign-in, each with its customer and its device. */
  readonly deviceTokens = new Map<string, { customer: Customer; device: string }>();
  /** Ways to sign in that the bank offers when a request needs a higher level. */
  stepUp = { prefix: '', procedures: [{ type_proc: 'authniv2', priorite: 1 }] as Procedure[] };
  /** Further steps after every sign-in. If undefined, only some customers have one: a code sent by SMS. */
  furtherSteps?: FurtherSteps;
  /** Highest level that the token of a device reaches. */
  tokenLevel = LEVELS.full;
  /** Refusals for the next sign-ins of any customer. */
  readonly refusals: Refusal[] = [];
  /** Security zones that the next customers who sign in must pass first. */
  readonly zones: { name: string; page: ZonePage }[] = [];
  readonly remoteConfig: Record<string, unknown> = {};
  /** Maximum number of operations in one answer. */
  operationsPerBatch = 50;

  constructor(now: Date = new Date()) {
    this.today = dayOf(now);
    this.beneficiaries = new Beneficiaries(this.today);
    this.transfers = new Transfers(this.today);
    this.customers = seedCustomers(this.today);
  }

  customer(number: string): Customer | undefined {
    return this.customers.find((customer) => customer.number === number);
  }
}
