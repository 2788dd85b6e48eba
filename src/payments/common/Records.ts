import { action, makeObservable, observableRef } from 'mobx';

/** Keeps one record for each reference, and creates it when it is first read. */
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

  /** Drops all records. A component that still shows one gets a new, empty record. */
  reset(): void {
    this.records = new Map();
  }
}
