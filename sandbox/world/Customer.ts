import type { Account } from '../accounts/Account';
import type { Alert } from '../alerts/Alert';
import type { OtherBank } from '../external/OtherBank';
import type { Gauge } from '../gauge/Gauge';
import type { Kitty } from '../home/CashbackPartner';

export type Customer = {
  /** Eight digits that the customer types to sign in. */
  number: string;
  secretCode: string;
  /** Previous secret codes, newest first. */
  formerCodes: string[];
  /** For example "MME CAMILLE MOREAU". */
  name: string;
  /** Short description of what this customer demonstrates. The sandbox prints it when it starts. */
  about: string;
  accounts: Account[];
  otherBanks: OtherBank[];
  privateBanking: boolean;
  /** Loans that the account list doesn't show in detail. */
  mortgage: boolean;
  consumerCredit: boolean;
  rights: string[];
  /** Tiers by their codes. "true" means that the customer belongs to the tier. */
  tiers: Record<string, 'true' | 'false'>;
  /** Latest alerts from the bank, newest first. */
  alerts: Alert[];
  /**
   * Carbon footprint of the customer's purchases in kilograms, and the status of the service that calculates
   * it.
   */
  carbon: { status: 'DYNAMIQUE' | 'STATIQUE' | 'NON_ELIGIBLE' | 'NON_DEFINI'; kilograms: number };
  /** Cashback from the customer's purchases. Null if the bank doesn't offer it to them. */
  kitty: Kitty | null;
  /** Settings of the customer's gauge. Null if the customer has never saved any. */
  gauge: Gauge | null;
  /** Fields of the transfer service's answer that differ from the usual ones. */
  transferTerms?: Record<string, unknown>;
  statisticsId: string;
  lastConnection: Date;
  /** Phone number for codes by SMS, masked as the bank shows it. */
  securityPhone: string;
  /** True if the bank doesn't know the customer's device. The secret code is then not enough to sign in. */
  needsSecurityCode: boolean;
  wrongCodes: number;
  /** Number of requests for the account list that fail in each session. */
  accountListFailures: number;
};
