/*
 * Loads the accounts and cards into a `RemoteField`. `fetchAccountsGauge` resolves without a
 * value, so a caller has to read success or failure from `remoteAbmAccounts` afterwards.
 */
import { RemoteField, type RemoteData } from '@zq/core';
import { decryptOutcome } from '@/accounts/abm/services';
import type { GaugeAccounts } from './records';
import { fetchAbmAccounts } from './services';

/** Accounts and cards that the gauge can follow. */
export class AbmAccountsStore {
  private readonly accounts = new RemoteField<GaugeAccounts>();

  get remoteAbmAccounts(): RemoteData<GaugeAccounts> {
    return this.accounts.data;
  }

  fetchAccountsGauge = async (): Promise<void> => {
    await this.accounts.load(() => decryptOutcome(fetchAbmAccounts()));
  };

  reset = (): void => this.accounts.reset();
}
