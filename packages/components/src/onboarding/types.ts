import type { AnimationDocument } from '@zq/platform';
import type { ButtonKind } from '../buttons/ButtonLabel';
import type { IconSource, Picture } from '../icons';

export type SlideButton = {
  id: number;
  text: string;
  kind?: ButtonKind;
  asLink?: boolean;
  /** Without it the press is not reported. */
  clickName?: string;
  /** Without it the press leads to the next slide. */
  onPress?: (helpers: Helpers & { goToNextSlide: () => void }) => void | Promise<void>;
};

export type Slide = {
  id: number;
  /** Played while the slide is on show. */
  source?: AnimationDocument;
  /** Shown where there is no animation. */
  sourceImage?: IconSource | Picture;
  texts: { title: string; description?: string };
  buttons: readonly SlideButton[];
  /** Under which each view and press of the slide is reported. */
  analyticScreenName: string;
  paramsAnalytic?: object;
  /** Set on the first slide of a tour alone. */
  isActive?: boolean;
  /** The link that leaves the tour. */
  passButton?: { clickName?: string; activePassButton?: (helpers: Helpers) => void };
};

/** Methods, so that a tour's owner may narrow the routes and keys that they take. */
export interface Helpers {
  navigate(this: void, route: string, params?: object): void;
}

export interface Tracking {
  onTrackScreen(this: void, screen: string, params?: object): void;
  onTrackClick(this: void, click: string, screen: string, params?: object): void;
}
