import { Either, RemoteData, RemoteField, TechnicalError, type ServerAnswer } from '@zq/core';
import { isCagnotteUsable } from './cashbackRules';
import {
  fetchInfoCagnotteCashback,
  fetchTokenCashback,
  type InfoCagnotteCashback,
  type InfoTokenCashback,
} from './services';

/**
 * Kitty ("cagnotte") that the customer has earned by purchases. It comes from a partner, with a key from the
 * bank.
 */
export class CashbackStore {
  private readonly token = new RemoteField<ServerAnswer<InfoTokenCashback>>();
  private readonly cagnotte = new RemoteField<InfoCagnotteCashback>();

  get remoteInfoTokenCashback(): RemoteData<ServerAnswer<InfoTokenCashback>> {
    return this.token.data;
  }

  get remoteInfoCagnotteCashback(): RemoteData<InfoCagnotteCashback> {
    return this.cagnotte.data;
  }

  /** True once it is known whether the widget shows anything, and what. */
  get isSettled(): boolean {
    const isShown = RemoteData.getValue(this.token.data)?.donnees?.affiche;
    const { data } = isShown ? this.cagnotte : this.token;
    return RemoteData.isSettled(data);
  }

  fetchTokenCashback = () => this.token.load(() => fetchTokenCashback());

  /**
   * Loads the key, then the kitty. If the customer doesn't get the service, nothing is sent to the partner.
   */
  fetchInfoCagnotteCashback = async (): Promise<void> => {
    const token = await this.token.loadOnce(() => fetchTokenCashback());
    const { affiche, cle } = RemoteData.getValue(token)?.donnees ?? {};
    // Another call may have waited for the same key, and already be loading the kitty.
    if (affiche && !RemoteData.isPending(this.cagnotte.data)) {
      await this.cagnotte.load(async () => readCagnotte(await fetchInfoCagnotteCashback(cle ?? '')));
    }
  };

  reset(): void {
    this.token.reset();
    this.cagnotte.reset();
  }
}

const readCagnotte = (
  answer: Either<TechnicalError, InfoCagnotteCashback | null>,
): Either<TechnicalError, InfoCagnotteCashback> => {
  if (Either.isLeft(answer)) {
    return answer;
  }
  return isCagnotteUsable(answer.right)
    ? Either.right(answer.right)
    : Either.left(
        new TechnicalError("Les données retournées ne permettent pas l'affichage du widget cashback"),
      );
};
