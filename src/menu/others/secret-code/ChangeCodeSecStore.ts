import { handleError } from '@zq/components';
import {
  Either,
  ReactNavigationHelper,
  RemoteData,
  RemoteField,
  isConsumedError,
  createSessionCheck,
} from '@zq/core';
import { action, computed, makeObservable, observable, observableRef } from 'mobx';
import { isSecurityZoneOpen } from '@/links/securityZone';
import { AnalyticsService, Screens } from '@/shared/analytics';
import { Routes } from '@/shared/navigation/routes';
import { ChangeCodeSecretService, type ChangeAnswer } from './ChangeCodeSecretService';
import { NouveauCodeIdent, NouveauCodeSecretNonConfirme } from './refusals';

/** Change of the secret code: the codes typed so far, and the error if it failed. */
export class ChangeCodeSecStore {
  /** Codes of the pressed keys, not digits. They have a meaning only together with their keypad. */
  oldSecCode = '';
  newSecCode = '';
  /** Cryptogram of the keypad. All three codes are typed on the same one. */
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

  setError = (error: Error): void => {
    this.error = error;
    showError(error);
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
    const isCustomerThere = createSessionCheck();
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

const showError = (error: Error) => {
  if (!isConsumedError(error)) {
    handleError(error, undefined, ({ name }) =>
      AnalyticsService.trackScreen(Screens.ChangeSecretCodeError, { labelError: name.replaceAll('_', '-') }),
    );
  }
};

/**
 * Opens the confirmation, even if the customer is on another screen by now. Only the tab's first screen stays
 * below it, or the page of the security zone that has demanded the new code. Otherwise, going back would lead to
 * the form for a code that is already changed.
 */
const openConfirmation = () => {
  if (isSecurityZoneOpen()) {
    ReactNavigationHelper.changeRootRoutes((routes) => [
      ...routes.filter(({ name }) => name !== Routes.ChangeSecretCode),
      { name: Routes.ChangeSecretCodeSuccess },
    ]);
    return;
  }
  ReactNavigationHelper.navigate(Routes.MainAppSection, {
    screen: Routes.Autres,
    params: {
      state: { index: 1, routes: [{ name: Routes.OthersHub }, { name: Routes.ChangeSecretCodeSuccess }] },
    },
  });
};
