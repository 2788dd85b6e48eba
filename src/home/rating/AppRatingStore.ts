import { makeAutoObservable } from 'mobx';

/** Raised by what went well for the customer: a good moment to ask them for a rating. */
export class AppRatingStore {
  isAppRatingActive = false;

  constructor() {
    makeAutoObservable(this);
  }

  setAppRatingActive = (): void => {
    this.isAppRatingActive = true;
  };

  reset = (): void => {
    this.isAppRatingActive = false;
  };
}
