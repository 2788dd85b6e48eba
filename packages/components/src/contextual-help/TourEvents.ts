type Events = {
  /** Another step shows. */
  stepChange: { name: string };
  /** The customer has left the tour, at its end or before. */
  stop: void;
};

type Listener<Name extends keyof Events> = (event: Events[Name]) => void;

export class TourEvents {
  private readonly listeners: { [Name in keyof Events]: Set<Listener<Name>> } = {
    stepChange: new Set(),
    stop: new Set(),
  };

  /** Gives what ends the subscription. */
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
