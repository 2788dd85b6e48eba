import { createContext, useContext, type RefObject } from 'react';
import type { View } from 'react-native';
import type { SvgMaskOptions } from '../tooltip/maskPath';
import type { ParagraphKind } from '../typography/Paragraph';
import type { TitleKind } from '../typography/Title';
import type { TourEvents } from './TourEvents';

/** What a tour says about one view. */
export type ContextualHelpStepMeta = {
  /** Of the `ContextualHelpStep` around the view. */
  name: string;
  title: string;
  label: string;
  buttonLabel: string;
  /** Runs when the step shows. */
  onUseEffectAction?: () => void;
  /** Runs before the tour goes on or ends by its main button. */
  additionalMainButtonAction?: () => void;
  /** Runs before the tour ends by its close button. */
  additionalCloseAction?: () => void;
};

/** How the view of a step wants to be shown. */
export type StepExtraProps = SvgMaskOptions & {
  /** A touch beside the bubble ends the tour. */
  stopOnOutsideClick?: boolean;
  /** Scrolls the view into sight. */
  isScrollToEnd?: () => void;
  titleKind?: TitleKind;
  labelKind?: ParagraphKind;
  withCloseButton?: boolean;
  /** The bubble only informs: it has the width of the screen, no counter and no main button. */
  isInfosTooltip?: boolean;
};

/** A view that is there to be pointed at. */
export type RegisteredStep = { target: RefObject<View | null>; extraProps: StepExtraProps };

export type ContextualHelp = {
  /**
   * Takes another list of steps; the list's order is the tour's. Gives what takes this tour away, for when its customer
   * leaves the screen.
   */
  initOnboarding: (steps: ContextualHelpStepMeta[]) => () => void;
  startOnboarding: () => void;
  /** Takes the tour off the screen and forgets its steps. */
  clearOnboarding: () => void;
  steps: ContextualHelpStepMeta[];
  /** From the start of a tour until it is cleared, also once the customer has left it. */
  hasOnboardingOnScreen: boolean;
  copilotEvents?: TourEvents;
  registerStep: (name: string, step: RegisteredStep) => () => void;
};

const nothing = () => {};

export const ContextualHelpContext = createContext<ContextualHelp>({
  initOnboarding: () => nothing,
  startOnboarding: nothing,
  clearOnboarding: nothing,
  steps: [],
  hasOnboardingOnScreen: false,
  registerStep: () => nothing,
});

export const useContextualHelpContext = (): ContextualHelp => useContext(ContextualHelpContext);
