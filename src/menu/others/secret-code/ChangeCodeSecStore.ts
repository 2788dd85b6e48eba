import { handleError } from '@zq/components';
import {
  Either,
  ReactNavigationHelper,
  RemoteData,
  RemoteField,
  isConsumedError,
  rememberCustomer,
} from '@zq/core';
import { action, computed, makeObservable, observable, observableRef, reaction } from 'mobx';
import { AnalyticsService, Screens } from '@/shared/analytics';
import { Routes } from '@/shared/navigation/routes';
import { ChangeCodeSecretService, type ChangeAnswer } from './ChangeCodeSecretService';
import { NouveauCodeIdent, NouveauCodeSecretNonConfirme } from './refusals';

/** The change of a secret code: what was typed so far, and why it failed. */
export class ChangeCodeSecStore {
  /** Codes of the keys pressed, never digits: they say something together with their keypad alone. */
  oldSecCode = '';
  newSecCode = '';
  /** Cryptogram of the keypad on which all of it is typed. */
  vcsCrypo = '';
  error: Error | null = null;

  private readonly change = new RemoteField<ChangeAnswer>();

  constructor() {
    makeObservable(this, {
      oldSecCode: observable,
      newSecCode: observable,
      vcsCrypo: observable,
      error: observableRef,
      isChanging: computed,
      setOldSecCode: action,
      setNewSecCode: action,
      confirmNewSecCode: action,
      setVcsCrypo: action,
      setError: action,
      reset: action,
    });
    reaction(() => this.error, showError);
  }

  /** True until the bank has answered. */
  get isChanging(): boolean {
    return RemoteData.isPending(this.change.data);
  }

  setOldSecCode = (code: string): void => {
    this.oldSecCode = code;
  };

  setVcsCrypo = (cryptogram: string): void => {
    this.vcsCrypo = cryptogram;
  };

  setNewSecCode = (code: string): void => {
    if (code === this.oldSecCode) {
      this.setError(new NouveauCodeIdent());
    } else {
      this.newSecCode = code;
    }
  };

  confirmNewSecCode = (code: string): void => {
    if (code === this.newSecCode) {
      void this.changeCodeSecret();
    } else {
      this.setError(new NouveauCodeSecretNonConfirme());
    }
  };

  setError = (error: Error | null): void => {
    this.error = error;
  };

  reset = (): void => {
    this.oldSecCode = '';
    this.newSecCode = '';
    this.vcsCrypo = '';
    this.error = null;
    this.change.reset();
  };

  changeCodeSecret = async (): Promise<void> => {
    if (this.isChanging) {
      return;
    }
    const isCustomerThere = rememberCustomer();
    const { oldSecCode, newSecCode, vcsCrypo } = this;
    const outcome = await this.change.load(() =>
      ChangeCodeSecretService.changeCodeSecret(oldSecCode, newSecCode, vcsCrypo),
    );
    if (!isCustomerThere()) {
      return;
    }
    if (Either.isLeft(outcome)) {
      this.setError(outcome.left);
    } else {
      this.reset();
      openConfirmation();
    }
  };
}

const showError = (error: Error | null) => {
  if (!isConsumedError(error)) {
    handleError(error, undefined, ({ name }) =>
      AnalyticsService.trackScreen(Screens.ChangeSecretCodeError, { labelError: name.replaceAll('_', '-') }),
    );
  }
};

/**
 * The customer may be elsewhere by then. The confirmation stands on the tab's first screen alone: whoever goes back
 * must not be asked once more to confirm a code that is in force.
 */
const openConfirmation = () =>
  ReactNavigationHelper.navigate(Routes.MainAppSection, {
    screen: Routes.Autres,
    params: {
      state: { index: 1, routes: [{ name: Routes.OthersHub }, { name: Routes.ChangeSecretCodeSuccess }] },
    },
  });
