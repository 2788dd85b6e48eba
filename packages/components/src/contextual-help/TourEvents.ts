type Events = {
  /** A step has opened. */
  stepChange: { name: string };
  /** The tour has ended, at its last step or earlier. Clearing a tour doesn't emit this. */
  stop: void;
};

type Listener<Name extends keyof Events> = (event: Events[Name]) => void;

export class TourEvents {
  private readonly listeners: { [Name in keyof Events]: Set<Listener<Name>> } = {
    stepChange: new Set(),
    stop: new Set(),
  };

  /** Adds a listener. Returns a function that removes it. */
  on<Name extends keyof Events>(name: Name, listener: Listener<Name>): () => void {
    this.listeners[name].add(listener);
    return () => this.off(name, listener);
  }

  off<Name extends keyof Events>(name: Name, listener: Listener<Name>): void {
    this.listeners[name].delete(listener);
  }

  emit<Name extends keyof Events>(name: Name, event: Events[Name]): void {
    [...this.listeners[name]].forEach((listener) => listener(event));
  }
}
