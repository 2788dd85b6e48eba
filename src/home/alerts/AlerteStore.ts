import { Either, RemoteData, RemoteField, rememberCustomer, wasHeldBack, type ServerAnswer } from '@zq/core';
import {
  fetchAlertesNonLues,
  fetchModifierAlerteALue,
  fetchNouvellesAlertes,
  type Alerte,
  type AlertesNonLues,
  type NouvellesAlertes,
} from './services';

/** What the bank tells a customer of their accounts and contracts: how much is new, and what they have not read. */
export class AlerteStore {
  private readonly nouvelles = new RemoteField<ServerAnswer<NouvellesAlertes>>();
  private readonly nonLues = new RemoteField<ServerAnswer<AlertesNonLues>>();

  get nouvellesAlertes(): RemoteData<ServerAnswer<NouvellesAlertes>> {
    return this.nouvelles.data;
  }

  get remoteAlertesNonLues(): RemoteData<ServerAnswer<AlertesNonLues>> {
    return this.nonLues.data;
  }

  fetchNouvellesAlertes = () => this.nouvelles.load(() => fetchNouvellesAlertes());

  fetchAlertesNonLues = () => this.nonLues.load(() => fetchAlertesNonLues());

  /** Asks for them while the bank still decides whether the customer may see them. */
  fetchAlertesNonLuesAhead = (decision: Promise<boolean>): void =>
    this.nonLues.loadAhead(decision, fetchAlertesNonLues);

  /**
   * The alert is gone at once. The bank hears of it afterwards; should it not, the alert comes back with the next list, and
   * at once when the customer gives up the sign-in that this calls for: they have not read it.
   */
  updateAlerteALue = async (idAlerte: number): Promise<void> => {
    const { data } = this.nonLues;
    const alertes = (RemoteData.isSuccess(data) && data.value.donnees.listeAlertes) || [];
    const position = alertes.findIndex((alerte) => alerte.idAlerte === idAlerte);
    const read = alertes[position];
    if (read) {
      const isCustomerThere = rememberCustomer();
      this.change((unread) => unread.filter((alerte) => alerte !== read));
      const outcome = await fetchModifierAlerteALue(idAlerte);
      if (Either.isLeft(outcome) && wasHeldBack(outcome.left) && isCustomerThere()) {
        this.change((unread) => [...unread.slice(0, position), read, ...unread.slice(position)]);
      }
    }
  };

  /** The customer has looked: there is nothing new until the bank is asked again. */
  resetCompteurNouvellesAlertes = (): void =>
    this.nouvelles.update((answer) => ({ ...answer, donnees: { ...answer.donnees, compteur: 0 } }));

  reset(): void {
    this.nouvelles.reset();
    this.nonLues.reset();
  }

  private change(toUnread: (alertes: Alerte[]) => Alerte[]): void {
    this.nonLues.update((answer) => ({
      ...answer,
      donnees: { ...answer.donnees, listeAlertes: toUnread(answer.donnees.listeAlertes) },
    }));
  }
}
