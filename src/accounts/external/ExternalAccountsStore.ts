import { Either, RemoteData, RemoteField, TechnicalError, isSignInMissing } from '@zq/core';
import {
  TransactionStatus,
  isSectionDisabled,
  selectBanks,
  type BanqueExterne,
  type ExternalAccountsAnswer,
} from './records';
import {
  fetcTransactionAddExternalAccountsDsp2,
  fetchExternalAccounts,
  fetchUrlAddExternalAccountsDsp2,
} from './services';

/** Addresses where the customer signs in at other banks, by the code of the bank. */
export type Dsp2Urls = Record<string, string>;

const MOST_CALLS = 100;
const PAUSE_MS = 1000;

/** Store of the customer's accounts at other banks, and of the addresses to sign in there again. */
export class ExternalAccountsStore {
  private readonly list = new RemoteField<ExternalAccountsAnswer>();
  private readonly urls = new RemoteField<Dsp2Urls>();
  /** Aborted by each reset, to stop the repeated requests to the bank. */
  private attempts = new AbortController();
  /** Number of the next request for the status since the last reset, starting at 1. */
  numberCall = 1;

  get remoteExternalAccountslist(): RemoteData<ExternalAccountsAnswer> {
    return this.list.data;
  }

  get listUrlAddAccountDsp2(): RemoteData<Dsp2Urls> {
    return this.urls.data;
  }

  fetchExternalAccounts = async (): Promise<boolean> => {
    await this.list.load(() => fetchExternalAccounts());
    return RemoteData.isSuccess(this.list.data);
  };

  /**
   * Fetches the address where the customer signs in again at a bank. Returns an initial value if a reset
   * happens meanwhile, because the address is no longer needed.
   */
  fetchUrlsAddAccountDsp2 = async (codeBanque: string): Promise<RemoteData<Dsp2Urls>> => {
    const banks = RemoteData.isSuccess(this.list.data) ? selectBanks(this.list.data.value) : [];
    const bank = banks.find((one) => one.codeBanque === codeBanque && isSectionDisabled(one));
    if (!bank) {
      return this.urls.data;
    }
    const { signal } = this.attempts;
    const outcome = await this.urls.load(() => this.fetchDsp2Urls(bank, signal));
    return signal.aborted ? RemoteData.initial() : RemoteData.fromEither(outcome);
  };

  reset = (): void => {
    this.attempts.abort();
    this.attempts = new AbortController();
    this.numberCall = 1;
    this.list.reset();
    this.urls.reset();
  };

  private async fetchDsp2Urls(bank: BanqueExterne, signal: AbortSignal): Promise<Either<Error, Dsp2Urls>> {
    const answer = await fetchUrlAddExternalAccountsDsp2(bank, { signal });
    if (Either.isLeft(answer)) {
      return answer;
    }
    const { transactionStatus, urlRedirectionDSP2, transactionId } = answer.right.donnees;
    const url =
      transactionStatus === TransactionStatus.COMPLETED
        ? urlRedirectionDSP2
        : transactionId && (await this.fetchTransactionDsp2Url(transactionId, signal));
    return url ? Either.right({ [bank.codeBanque]: url }) : Either.left(new TechnicalError());
  }

  /**
   * Requests the status until the other bank has decided. Returns the address in the last answer, whatever
   * the decision.
   */
  private async fetchTransactionDsp2Url(transactionId: string, signal: AbortSignal) {
    while (!signal.aborted) {
      const answer = await fetcTransactionAddExternalAccountsDsp2(transactionId, { signal });
      if (signal.aborted) {
        break;
      }
      if (Either.isLeft(answer) && isSignInMissing(answer.left)) {
        // The customer gave up the sign-in. The caller must receive this very error, because it then shows no
        // message.
        throw answer.left;
      }
      this.numberCall++;
      const donnees = Either.isRight(answer) ? answer.right.donnees : undefined;
      if (this.numberCall > MOST_CALLS || !isUnderWay(donnees?.transactionStatus)) {
        return donnees?.urlRedirectionDSP2;
      }
      await pause();
    }
    return undefined;
  }
}

const isUnderWay = (status?: TransactionStatus | null) =>
  status === 'PENDING' || status === 'SCHEDULED' || status === 'IN_PROGRESS';

const pause = () => new Promise((resolve) => setTimeout(resolve, PAUSE_MS));
