import { _isComputingDerivation, createAtom, runInAction, type IAtom } from 'mobx';

/**
 * Link between a store and MobX. Observers and reactions that have read a key run again when its value
 * changes. Other code can read without any cost.
 */
export class Readers {
  /** One atom for each key that an observer uses at the moment. */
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

  /** Runs a write, and then notifies the observers of each key that it has changed. */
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
