import {
  Either,
  RemoteData,
  RemoteField,
  createSessionCheck,
  isSignInMissing,
  type ServerAnswer,
} from '@zq/core';
import {
  fetchAlertesNonLues,
  fetchModifierAlerteALue,
  fetchNouvellesAlertes,
  type Alerte,
  type AlertesNonLues,
  type NouvellesAlertes,
} from './services';

/** Alerts about the customer's accounts and contracts: how many are new, and which ones are unread. */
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

  /** Requests the unread alerts while the bank still decides whether the customer may see them. */
  fetchAlertesNonLuesAhead = (decision: Promise<boolean>): void =>
    this.nonLues.loadAhead(decision, fetchAlertesNonLues);

  /**
   * Marks an alert as read. The alert disappears at once. If the bank doesn't get the change, the alert comes
   * back with the next list. If the customer gives up the sign-in that the change needs, it comes back at
   * once.
   */
  updateAlerteALue = async (idAlerte: number): Promise<void> => {
    const alertes = RemoteData.getValue(this.nonLues.data)?.donnees.listeAlertes ?? [];
    const position = alertes.findIndex((alerte) => alerte.idAlerte === idAlerte);
    const read = alertes[position];
    if (read) {
      const isCustomerThere = createSessionCheck();
      this.change((unread) => unread.filter((alerte) => alerte !== read));
      const outcome = await fetchModifierAlerteALue(idAlerte);
      if (Either.isLeft(outcome) && isSignInMissing(outcome.left) && isCustomerThere()) {
        this.change((unread) => [...unread.slice(0, position), read, ...unread.slice(position)]);
      }
    }
  };

  /** Sets the number of new alerts to 0, because the customer has looked. The next answer replaces it. */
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
