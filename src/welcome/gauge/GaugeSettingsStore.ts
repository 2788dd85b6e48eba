/*
 * Loads and decrypts the stored settings into a `RemoteField`. An answer that can't be decrypted
 * ends as a failure in `remoteGaugeSettings`, which callers must read because the fetch itself
 * returns nothing.
 */
import { RemoteField, type RemoteData } from '@zq/core';
import { decryptOutcome } from '@/accounts/abm/services';
import type { GaugeSettings } from './records';
import { fetchAbmPersoRestit } from './services';

/** Settings of the customer's gauge, as the bank has stored them. */
export class GaugeSettingsStore {
  private readonly settings = new RemoteField<GaugeSettings>();

  get remoteGaugeSettings(): RemoteData<GaugeSettings> {
    return this.settings.data;
  }

  fetchGaugeSettings = async (): Promise<void> => {
    await this.settings.load(() => decryptOutcome(fetchAbmPersoRestit()));
  };

  reset = (): void => this.settings.reset();
}
