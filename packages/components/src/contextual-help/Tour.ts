import type { ContextualHelpStepMeta, RegisteredStep } from './contextualHelpContext';
import { TourEvents } from './TourEvents';

export type TourState = {
  /** In the order in which they are told. */
  steps: ContextualHelpStepMeta[];
  /** From the start until the tour is cleared, also once the customer has left it. */
  hasOnboardingOnScreen: boolean;
  /** The step that shows now. */
  current?: ContextualHelpStepMeta;
};

export const NO_TOUR: TourState = { steps: [], hasOnboardingOnScreen: false };

/** A screen that has just opened is still moving. */
const FRAMES_BEFORE_START = 20;

/** The guided tour of the moment and the views that are there for its steps. */
export class Tour {
  readonly events = new TourEvents();
  private readonly views = new Map<string, RegisteredStep>();
  private state = NO_TOUR;

  constructor(private readonly onChange: (state: TourState) => void) {}

  /** Gives what takes the tour away, unless another has taken its place. */
  init = (steps: ContextualHelpStepMeta[]): (() => void) => {
    this.change({ steps, current: undefined });
    return () => {
      if (this.state.steps === steps) {
        this.clear();
      }
    };
  };

  /** Waits for what draws the tour; without it there is none. */
  start = (isReady: Promise<unknown>): void => {
    this.change({ hasOnboardingOnScreen: true });
    // Heard at once: a failure in the meantime would count as one that nobody cares for.
    const choice = isReady.then(
      () => this.begin,
      () => this.clear,
    );
    afterFrames(FRAMES_BEFORE_START, () => void choice.then((go) => go()));
  };

  clear = (): void => this.change({ ...NO_TOUR, current: undefined });

  next = (): void => {
    if (!this.state.current) {
      return;
    }
    const following = this.following;
    if (following) {
      this.show(following);
    } else {
      this.stop();
    }
  };

  stop = (): void => {
    this.change({ current: undefined });
    this.events.emit('stop', undefined);
  };

  viewOf = ({ name }: ContextualHelpStepMeta): RegisteredStep | undefined => this.views.get(name);

  /** Gives what takes the view away again. */
  register = (name: string, view: RegisteredStep): (() => void) => {
    this.views.set(name, view);
    return () => {
      if (this.views.get(name) === view) {
        this.views.delete(name);
        if (this.state.current?.name === name) {
          requestAnimationFrame(this.followView);
        }
      }
    };
  };

  /** Steps whose view is not there are passed over. */
  private get following(): ContextualHelpStepMeta | undefined {
    const { steps, current } = this.state;
    const position = current ? steps.indexOf(current) : -1;
    return steps.slice(position + 1).find(this.viewOf);
  }

  private readonly begin = (): void => {
    if (!this.state.hasOnboardingOnScreen) {
      return;
    }
    this.change({ current: undefined });
    const first = this.following;
    if (first) {
      this.show(first);
    } else {
      this.clear();
    }
  };

  /** A list that is drawn anew brings the view back at once; otherwise the tour goes on without it. */
  private readonly followView = (): void => {
    const { current } = this.state;
    if (current && this.viewOf(current)) {
      this.change({});
    } else {
      this.next();
    }
  };

  private show(step: ContextualHelpStepMeta): void {
    this.change({ current: step });
    this.events.emit('stepChange', { name: step.name });
    step.onUseEffectAction?.();
    this.viewOf(step)?.extraProps.isScrollToEnd?.();
  }

  private change(change: Partial<TourState>): void {
    this.state = { ...this.state, ...change };
    this.onChange(this.state);
  }
}

const afterFrames = (count: number, act: () => void): void => {
  requestAnimationFrame(() => (count > 1 ? afterFrames(count - 1, act) : act()));
};
