import { formatTo_D_MMMM_YYYY, parseDateFrToUtc } from '@zq/core';
import { action, makeObservable, observable } from 'mobx';

/** Date of the customer's last connection, which shows once after a sign-in. */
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

  /** Keeps a date that the bank writes as "20240115093000". An impossible date counts as none. */
  setLastCnxDate = (compactDate?: string | null): void => {
    if (typeof compactDate === 'string' && compactDate) {
      const day = parseDateFrToUtc(compactDate.replace(/^(\d{4})(\d\d)(\d\d).*/, '$3/$2/$1'));
      this.lastConnexionDate = formatTo_D_MMMM_YYYY(day) || null;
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
