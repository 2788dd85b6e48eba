import type { ContextualHelpStepMeta, RegisteredStep } from './contextualHelpContext';
import { TourEvents } from './TourEvents';

export type TourState = {
  /** Steps in the order of the tour. */
  steps: ContextualHelpStepMeta[];
  /** True from the start of a tour until it is cleared, even after its last step. */
  hasOnboardingOnScreen: boolean;
  /** Step on the screen. */
  current?: ContextualHelpStepMeta;
};

export const NO_TOUR: TourState = { steps: [], hasOnboardingOnScreen: false };

/** Frames to wait before a tour starts, because a screen that has just opened is still moving. */
const FRAMES_BEFORE_START = 20;

/** Current guided tour, and the views that its steps point to. */
export class Tour {
  readonly events = new TourEvents();
  private readonly views = new Map<string, RegisteredStep>();
  private state = NO_TOUR;

  constructor(private readonly onChange: (state: TourState) => void) {}

  /**
   * Sets the steps of the next tour. Returns a function that removes them, unless another tour has replaced
   * them.
   */
  init = (steps: ContextualHelpStepMeta[]): (() => void) => {
    this.change({ steps, current: undefined });
    return () => {
      if (this.state.steps === steps) {
        this.clear();
      }
    };
  };

  /**
   * Starts the tour once `isReady` resolves, which loads the code that draws it. Clears the tour if that
   * fails.
   */
  start = (isReady: Promise<unknown>): void => {
    this.change({ hasOnboardingOnScreen: true });
    // Handles a failure at once. Otherwise it would count as an unhandled rejection while the frames pass.
    const isLoaded = isReady.then(
      () => true,
      () => false,
    );
    afterFrames(FRAMES_BEFORE_START, async () => ((await isLoaded) ? this.begin() : this.clear()));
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

  /** Adds a view that a step can point to. Returns a function that removes it. */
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

  /** Next step that has a view. Steps without one are skipped. */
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

  /**
   * Runs after the view of the current step was removed. If a list has mounted it again, the tour stays on
   * it. Otherwise it goes on.
   */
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
