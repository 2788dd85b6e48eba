import type { AnimationDocument } from '@zq/platform';
import type { ButtonKind } from '../buttons/ButtonLabel';
import type { IconSource, Picture } from '../icons';

export type SlideButton = {
  id: number;
  text: string;
  kind?: ButtonKind;
  asLink?: boolean;
  /** Name under which a press is reported. Without it, presses aren't reported. */
  clickName?: string;
  /** Runs on a press. Without it, a press shows the next slide. */
  onPress?: (helpers: Helpers & { goToNextSlide: () => void }) => void | Promise<void>;
};

export type Slide = {
  id: number;
  /** Animation that plays while the slide is shown. */
  source?: AnimationDocument;
  /** Picture of a slide without an animation. */
  sourceImage?: IconSource | Picture;
  texts: { title: string; description?: string };
  buttons: readonly SlideButton[];
  /** Name under which the slide and its presses are reported. */
  analyticScreenName: string;
  paramsAnalytic?: object;
  /** True only for the first slide. The tour then updates it. */
  isActive?: boolean;
  /** Link that skips the rest of the tour. */
  passButton?: { clickName?: string; activePassButton?: (helpers: Helpers) => void };
};

/**
 * Written as methods, because TypeScript then lets a tour narrow the parameters to its own routes and names.
 */
export interface Helpers {
  navigate(this: void, route: string, params?: object): void;
}

export interface Tracking {
  onTrackScreen(this: void, screen: string, params?: object): void;
  onTrackClick(this: void, click: string, screen: string, params?: object): void;
}
