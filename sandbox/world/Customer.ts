import type { Account } from '../accounts/Account';
import type { Alert } from '../alerts/Alert';
import type { OtherBank } from '../external/OtherBank';
import type { Gauge } from '../gauge/Gauge';
import type { Kitty } from '../home/CashbackPartner';

export type Customer = {
  /** Eight digits, typed at sign-in. */
  number: string;
  secretCode: string;
  /** Secret codes of before, newest first. */
  formerCodes: string[];
  /** "MME CAMILLE MOREAU" */
  name: string;
  /** What this customer is made to show. */
  about: string;
  accounts: Account[];
  otherBanks: OtherBank[];
  privateBanking: boolean;
  /** Credits that the account list does not detail. */
  mortgage: boolean;
  consumerCredit: boolean;
  rights: string[];
  /** Code of each tier and whether the customer belongs to it, as text. */
  tiers: Record<string, 'true' | 'false'>;
  /** What the bank has told them of late, newest first. */
  alerts: Alert[];
  /** What their purchases cost the climate, in kilograms; the service wants to be asked for first. */
  carbon: { status: 'DYNAMIQUE' | 'STATIQUE' | 'NON_ELIGIBLE' | 'NON_DEFINI'; kilograms: number };
  /** What their purchases have earned them; nothing for whom the bank does not offer that. */
  kitty: Kitty | null;
  /** What they have chosen for their gauge; nothing for whom never has. */
  gauge: Gauge | null;
  /** What the transfer service says of them instead of the usual. */
  transferTerms?: Record<string, unknown>;
  statisticsId: string;
  lastConnection: Date;
  /** Where SMS codes go, masked as the bank shows it. */
  securityPhone: string;
  /** The bank does not know the customer's device: the secret code alone opens nothing. */
  needsSecurityCode: boolean;
  wrongCodes: number;
  /** How many requests for the account list fail in each session. */
  accountListFailures: number;
};
