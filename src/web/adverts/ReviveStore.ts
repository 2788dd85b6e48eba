import { RemoteData, RemoteField } from '@zq/core';
import { action, makeObservable, observable } from 'mobx';
import type { ReviveAd } from './reviveAd';
import { fetchAds, fetchReviveContent, isContentId, type AdList } from './services';
import { allZoneNames, type ReviveZoneName } from './zones';

/** The adverts of one customer. Each is loaded once, and one that they close stays closed until the next sign-in. */
export class ReviveStore {
  readonly ads = new RemoteField<AdList>();
  readonly reviveContents = new Map(allZoneNames.map((zone) => [zone, new RemoteField<ReviveAd>()]));
  readonly adsVisibility = observable.map(allZoneNames.map((zone) => [zone, true]));

  constructor() {
    makeObservable(this, { setAdVisibility: action, reset: action });
  }

  /** Zones that appear together share one request for the list. */
  async fetchAds(zone: ReviveZoneName): Promise<void> {
    const { data } = this.ads;
    if (RemoteData.isInitial(data)) {
      await this.ads.load(fetchAds);
    } else if (RemoteData.isPending(data)) {
      await data.promise;
    }
    // After a reset the list that was awaited is somebody else's.
    const list = this.ads.data;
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

  /** The advert that a zone shows now. */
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
