import { _isComputingDerivation, createAtom, runInAction, type IAtom } from 'mobx';

/** Those who read a store's values in an observer, or in anything else that MobX follows. Nobody else costs anything. */
export class Readers {
  /** One for each key that is being followed. */
  private readonly atoms = new Map<string, IAtom>();
  private isWriting = false;

  constructor(private readonly read: (key: string) => string | undefined) {}

  note(key: string): void {
    if (!_isComputingDerivation()) {
      return;
    }
    const atom = this.atoms.get(key) ?? createAtom(key, undefined, () => this.atoms.delete(key));
    this.atoms.set(key, atom);
    atom.reportObserved();
  }

  /** Tells them what has changed by it, once all of it is written. */
  during(write: () => void): void {
    if (this.isWriting || this.atoms.size === 0) {
      write();
      return;
    }
    const before = [...this.atoms].map(([key, atom]) => ({ key, atom, text: this.read(key) }));
    this.isWriting = true;
    try {
      write();
    } finally {
      this.isWriting = false;
      runInAction(() =>
        before.filter(({ key, text }) => this.read(key) !== text).forEach(({ atom }) => atom.reportChanged()),
      );
    }
  }
}
