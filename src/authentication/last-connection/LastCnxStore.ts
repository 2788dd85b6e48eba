import { formatTo_D_MMMM_YYYY } from '@zq/core';
import { action, makeObservable, observable } from 'mobx';

const DAY_LENGTH = 8;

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
    if (compactDate) {
      const readable = `${compactDate.slice(0, DAY_LENGTH)} ${compactDate.slice(DAY_LENGTH)}`;
      this.lastConnexionDate = formatTo_D_MMMM_YYYY(readable);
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
