import { handleError } from '@zq/components';
import { Either, RemoteField, createSessionCheck, type RemoteData, type ServerAnswer } from '@zq/core';
import { ChangeLock } from '@/payments/common/ChangeLock';
import type { SettingsToSave } from './records';
import { SaveGaugeSettingsError, saveGaugeSettings } from './services';

export class SaveGaugeSettingsStore {
  readonly change = new ChangeLock();
  private readonly save = new RemoteField<ServerAnswer>();

  /** Pending while the settings are being saved, otherwise initial. */
  get remoteSaveGaugeSettings(): RemoteData<ServerAnswer> {
    return this.save.data;
  }

  /**
   * Saves the settings and returns true if the bank accepts them. Each failure shows a message, unless the
   * session has ended or the customer has given up the sign-in that the request needed.
   */
  saveGaugeSettings = async (settings: SettingsToSave): Promise<boolean> => {
    const isCustomerThere = createSessionCheck();
    const outcome = await this.save.load(() => saveGaugeSettings(settings));
    if (!isCustomerThere()) {
      return false;
    }
    this.reset();
    if (Either.isLeft(outcome) && isCustomerThere(outcome)) {
      handleError(new SaveGaugeSettingsError());
    }
    return Either.isRight(outcome);
  };

  reset = (): void => this.save.reset();
}
