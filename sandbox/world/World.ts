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

/** Everything the bank knows. Requests change it, and a new world starts from the seed customers again. */
export class World {
  readonly today: Day;
  readonly customers: Customer[];
  readonly sessions = new Sessions();
  readonly keypads = new Keypads();
  /** Every SMS so far, oldest first. */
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
  /** Device tokens given at sign-in, and whom and what they stand for. */
  readonly deviceTokens = new Map<string, { customer: Customer; device: string }>();
  /** What a step-up demand offers. */
  stepUp = { prefix: '', procedures: [{ type_proc: 'authniv2', priorite: 1 }] as Procedure[] };
  /** What follows every sign-in; undefined: only some customers must also type a code that comes by SMS. */
  furtherSteps?: FurtherSteps;
  /** The highest level that the token of a device reaches. */
  tokenLevel = LEVELS.full;
  /** Refusals that the next sign-ins meet, whoever tries. */
  readonly refusals: Refusal[] = [];
  /** Security zones that the next customers who sign in must pass first. */
  readonly zones: { name: string; page: ZonePage }[] = [];
  readonly remoteConfig: Record<string, unknown> = {};
  /** How many operations one answer holds at most. */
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
