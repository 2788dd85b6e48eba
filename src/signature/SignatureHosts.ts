import { actionBound, makeObservable, observableRef } from 'mobx';

/** A screen that can show the panels of a signature. */
export type SignatureHost = object;

/** Many screens can, also one above another: the panels are drawn on the one that has asked for them. */
export class SignatureHosts {
  asking: SignatureHost | undefined = undefined;
  private focused: SignatureHost[] = [];

  constructor() {
    makeObservable(this, { asking: observableRef, letAsk: actionBound });
  }

  /** The one that the customer has before them. */
  get current(): SignatureHost | undefined {
    return this.focused.at(-1);
  }

  focus(host: SignatureHost): void {
    this.focused = [...this.focused, host];
  }

  blur(host: SignatureHost): void {
    this.focused = this.focused.filter((other) => other !== host);
  }

  letAsk(host: SignatureHost | undefined): void {
    this.asking = host;
  }
}
