import { RemoteData, RemoteField, type ServerAnswer } from '@zq/core';

/** The balance gauge that a customer can see before they sign in. */
export class GaugeStore {
  private readonly infos = new RemoteField<ServerAnswer>();

  /** Why the bank gave the gauge as it did; nothing before it has. */
  get gaugeInfosReason(): string | null {
    return RemoteData.isSuccess(this.infos.data) ? this.infos.data.value.commun.raison : null;
  }

  reset = (): void => this.infos.reset();
}
