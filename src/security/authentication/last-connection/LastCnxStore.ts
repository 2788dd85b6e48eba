import { formatTo_D_MMMM_YYYY } from '@zq/core';
import { action, makeObservable, observable } from 'mobx';

/** When the customer was here last, to tell them once after a sign-in. */
export class LastCnxStore {
  isShowing = false;
  lastConnexionDate: string | null = null;

  constructor() {
    makeObservable(this, {
      isShowing: observable,
      lastConnexionDate: observable,
      setLastCnxDate: action,
      showToast: action,
      hideToast: action,
      clear: action,
    });
  }

  /** The bank writes day and time without a break: "20240115093000". */
  setLastCnxDate = (compactDate?: string | null): void => {
    if (typeof compactDate === 'string' && compactDate) {
      const day = compactDate.replace(/^(\d{4})(\d\d)(\d\d).*/, '$1-$2-$3');
      this.lastConnexionDate = formatTo_D_MMMM_YYYY(day);
    }
  };

  showToast = (): void => {
    this.isShowing = this.isShowing || this.lastConnexionDate !== null;
  };

  hideToast = (): void => {
    this.isShowing = false;
  };

  clear = (): void => {
    this.isShowing = false;
    this.lastConnexionDate = null;
  };
}
