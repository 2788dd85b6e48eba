import { action, makeObservable, observable } from 'mobx';

/** The campaign code that the last link, push or banner brought with it. */
export class XtorStore {
  xtor = '';

  constructor() {
    makeObservable(this, { xtor: observable, setXtorValue: action, reset: action });
  }

  setXtorValue = (xtor: string): void => {
    this.xtor = xtor;
  };

  reset = (): void => {
    this.xtor = '';
  };
}
