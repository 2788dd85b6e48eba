import { toDecimal } from '@zq/components';
import { RemoteData, RemoteField } from '@zq/core';
import { computed, makeObservable } from 'mobx';
import { toldMontant } from '@/accounts/montant';
import type { GaugeAnswer, GaugeInfos } from './records';
import { fetchMeteo } from './services';

/** The balance gauge that a customer can see before they sign in. */
export class GaugeStore {
  private readonly infos = new RemoteField<GaugeAnswer>();
  private request = new AbortController();

  constructor() {
    makeObservable(this, { gaugeProgressValue: computed });
  }

  get remoteGaugeInfos(): RemoteData<GaugeAnswer> {
    return this.infos.data;
  }

  /** Why the bank gave the gauge as it did; nothing before it has. */
  get gaugeInfosReason(): string | null {
    return RemoteData.isSuccess(this.infos.data) ? this.infos.data.value.commun.raison : null;
  }

  get soldeCavInstantane() {
    return this.getFromRemoteGaugeInfos('soldeCavInstantane');
  }
  get encoursCompte() {
    return this.getFromRemoteGaugeInfos('encoursCompte');
  }
  get encoursCarte() {
    return this.getFromRemoteGaugeInfos('encoursCarte');
  }
  get indexCavInstantane() {
    return this.getFromRemoteGaugeInfos('indexCavInstantane');
  }
  get indexCav() {
    return this.getFromRemoteGaugeInfos('indexCav');
  }
  get idPrestaTech() {
    return this.getFromRemoteGaugeInfos('idPrestationTech');
  }

  get soldeCav(): number | undefined {
    return this.balance && toDecimal(this.balance.valeur, this.balance.posDecimale);
  }
  get deviseCav(): string | undefined {
    return this.balance?.devise ?? undefined;
  }

  /** How full the gauge is: 1 is full, and it can be more. The instant index goes with the instant balance alone. */
  get gaugeProgressValue(): number {
    return toPercentValue((toldMontant(this.soldeCavInstantane) && this.indexCavInstantane) ?? this.indexCav);
  }

  fetchGaugeInfos = async (): Promise<void> => {
    this.request = new AbortController();
    const { signal } = this.request;
    await this.infos.load(() => fetchMeteo(undefined, { signal }));
  };

  /** Ends the request as well: until the bank has answered once, every other one waits behind it. */
  reset = (): void => {
    this.request.abort();
    this.infos.reset();
  };

  private get balance() {
    return toldMontant(this.soldeCavInstantane) ?? toldMontant(this.getFromRemoteGaugeInfos('soldeCav'));
  }

  /** Nothing of the kind is null, a field that the answer lacks undefined. */
  private getFromRemoteGaugeInfos<Field extends keyof GaugeInfos>(field: Field) {
    const infos = RemoteData.isSuccess(this.infos.data) ? this.infos.data.value.donnees : null;
    return infos ? infos[field] : null;
  }
}

const toPercentValue = (index: number | null | undefined) => Math.max(index ?? 0, 0) / 100;
