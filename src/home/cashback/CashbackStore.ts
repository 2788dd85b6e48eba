import { Either, RemoteData, RemoteField, TechnicalError, type ServerAnswer } from '@zq/core';
import { isCagnotteUsable } from './cashbackRules';
import {
  fetchInfoCagnotteCashback,
  fetchTokenCashback,
  type InfoCagnotteCashback,
  type InfoTokenCashback,
} from './services';

/** What the customer's purchases earned them: the bank gives the key with which the partner is asked. */
export class CashbackStore {
  private readonly token = new RemoteField<ServerAnswer<InfoTokenCashback>>();
  private readonly cagnotte = new RemoteField<InfoCagnotteCashback>();

  get remoteInfoTokenCashback(): RemoteData<ServerAnswer<InfoTokenCashback>> {
    return this.token.data;
  }

  get remoteInfoCagnotteCashback(): RemoteData<InfoCagnotteCashback> {
    return this.cagnotte.data;
  }

  /** Whether it is known what the customer sees of it, if anything. */
  get isSettled(): boolean {
    const token = this.token.data;
    const isShown = RemoteData.isSuccess(token) && token.value.donnees?.affiche;
    const { data } = isShown ? this.cagnotte : this.token;
    return RemoteData.isSettled(data);
  }

  fetchTokenCashback = () => this.token.load(() => fetchTokenCashback());

  /** A customer who sees nothing of the service is unknown to the partner, who is then not asked. */
  fetchInfoCagnotteCashback = async (): Promise<void> => {
    const { data } = this.token;
    if (RemoteData.isInitial(data)) {
      await this.fetchTokenCashback();
    } else if (RemoteData.isPending(data)) {
      await data.promise;
    }
    // After a reset the key that was awaited is somebody else's.
    const token = this.token.data;
    const { affiche, cle } = (RemoteData.isSuccess(token) && token.value.donnees) || {};
    // Two may have waited for the same key.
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
