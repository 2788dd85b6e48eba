import { action, makeObservable, observable } from 'mobx';

/** Campaign code of the last link, push or banner. */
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
