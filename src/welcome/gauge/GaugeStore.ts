import { toDecimal } from '@zq/components';
import { RemoteData, RemoteField } from '@zq/core';
import { computed, makeObservable } from 'mobx';
import { toldMontant } from '@/accounts/montant';
import type { GaugeAnswer, GaugeInfos } from './records';
import { fetchMeteo } from './services';

/** Gauge with the balance that a customer can see before they sign in. */
export class GaugeStore {
  private readonly infos = new RemoteField<GaugeAnswer>();
  private request = new AbortController();

  constructor() {
    makeObservable(this, { gaugeProgressValue: computed });
  }

  get remoteGaugeInfos(): RemoteData<GaugeAnswer> {
    return this.infos.data;
  }

  /** Reason in the bank's answer, see `GaugeContentState`. It is null if there is no answer. */
  get gaugeInfosReason(): string | null {
    return RemoteData.getValue(this.infos.data)?.commun.raison ?? null;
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

  /**
   * Fill of the gauge: 0 is empty and 1 is full, but it can exceed 1. The instant index only counts if the
   * instant balance is known.
   */
  get gaugeProgressValue(): number {
    return toPercentValue((toldMontant(this.soldeCavInstantane) && this.indexCavInstantane) ?? this.indexCav);
  }

  fetchGaugeInfos = async (): Promise<void> => {
    this.request = new AbortController();
    const { signal } = this.request;
    await this.infos.load(() => fetchMeteo(undefined, { signal }));
  };

  /**
   * Empties the store and ends the request. Until the bank has answered once, all other requests wait behind
   * it.
   */
  reset = (): void => {
    this.request.abort();
    this.infos.reset();
  };

  private get balance() {
    return toldMontant(this.soldeCavInstantane) ?? toldMontant(this.getFromRemoteGaugeInfos('soldeCav'));
  }

  /** Returns null if there is no answer or no gauge, and undefined if the answer lacks the field. */
  private getFromRemoteGaugeInfos<Field extends keyof GaugeInfos>(field: Field) {
    const infos = RemoteData.getValue(this.infos.data)?.donnees;
    return infos ? infos[field] : null;
  }
}

const toPercentValue = (index: number | null | undefined) => Math.max(index ?? 0, 0) / 100;
