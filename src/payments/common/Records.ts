import { action, makeObservable, observableRef } from 'mobx';

/** One record for each thing that has a reference, made when somebody first asks for it. */
export class Records<Content> {
  private records = new Map<string, Content>();

  constructor(private readonly make: (reference: string) => Content) {
    makeObservable<this, 'records'>(this, { records: observableRef, reset: action });
  }

  of(reference: string): Content {
    const known = this.records.get(reference);
    if (known) {
      return known;
    }
    const made = this.make(reference);
    this.records.set(reference, made);
    return made;
  }

  get all(): Content[] {
    return [...this.records.values()];
  }

  /** Whoever still reads a record gets another, which knows nothing. */
  reset(): void {
    this.records = new Map();
  }
}
