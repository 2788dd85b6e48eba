import { RemoteData, RemoteField } from '@zq/core';
import { action, makeObservable, observable } from 'mobx';
import type { ReviveAd } from './reviveAd';
import { fetchAds, fetchReviveContent, isContentId, type AdList } from './services';
import { allZoneNames, type ReviveZoneName } from './zones';

/**
 * Adverts for the current customer. Each one is loaded once. If the customer closes one, it stays hidden
 * until the next sign-in.
 */
export class ReviveStore {
  readonly ads = new RemoteField<AdList>();
  readonly reviveContents = new Map(allZoneNames.map((zone) => [zone, new RemoteField<ReviveAd>()]));
  readonly adsVisibility = observable.map(allZoneNames.map((zone) => [zone, true]));

  constructor() {
    makeObservable(this, { setAdVisibility: action, reset: action });
  }

  /** Loads the advert of a zone. Zones that appear together share one request for the list. */
  async fetchAds(zone: ReviveZoneName): Promise<void> {
    const list = await this.ads.loadOnce(fetchAds);
    if (RemoteData.isSuccess(list)) {
      await this.fetchZone(zone, list.value);
    }
  }

  async fetchZone(zone: ReviveZoneName, list: AdList): Promise<void> {
    const content = this.reviveContents.get(zone);
    const id = list[zone]?.contentid;
    if (content && RemoteData.isInitial(content.data) && isContentId(id)) {
      await content.load(() => fetchReviveContent(id));
    }
  }

  /** Returns the advert of a zone, or null if it is missing or hidden. */
  getAd(zone: ReviveZoneName): ReviveAd | null {
    const content = this.reviveContents.get(zone)?.data;
    return this.adsVisibility.get(zone) && content && RemoteData.isSuccess(content) ? content.value : null;
  }

  setAdVisibility(zone: ReviveZoneName, isVisible: boolean): void {
    this.adsVisibility.set(zone, isVisible);
  }

  reset(): void {
    this.ads.reset();
    this.reviveContents.forEach((content) => content.reset());
    allZoneNames.forEach((zone) => this.adsVisibility.set(zone, true));
  }
}
