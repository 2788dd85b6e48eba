import { makeAutoObservable } from 'mobx';

/** Says whether something has just gone well for the customer, which is a good moment to ask for a rating. */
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
