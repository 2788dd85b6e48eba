import { createContext, useContext, type RefObject } from 'react';
import type { View } from 'react-native';
import type { SvgMaskOptions } from '../tooltip/maskPath';
import type { ParagraphKind } from '../typography/Paragraph';
import type { TitleKind } from '../typography/Title';
import type { TourEvents } from './TourEvents';

/** Step of a tour: its texts and actions. */
export type ContextualHelpStepMeta = {
  /** Name of the `ContextualHelpStep` to point to. */
  name: string;
  title: string;
  label: string;
  buttonLabel: string;
  /** Runs when the step shows. */
  onUseEffectAction?: () => void;
  /** Runs before the main button shows the next step or ends the tour. */
  additionalMainButtonAction?: () => void;
  /** Runs before the close button ends the tour. */
  additionalCloseAction?: () => void;
};

/** Options of a `ContextualHelpStep`: how to highlight its view, and how the bubble looks and closes. */
export type StepExtraProps = SvgMaskOptions & {
  /** Ends the tour on a press outside the bubble. */
  stopOnOutsideClick?: boolean;
  /** Scrolls the view into sight. */
  isScrollToEnd?: () => void;
  titleKind?: TitleKind;
  labelKind?: ParagraphKind;
  withCloseButton?: boolean;
  /** Makes the bubble as wide as the screen, without a counter or a main button. */
  isInfosTooltip?: boolean;
};

/** View that a tour can point to, with its options. */
export type RegisteredStep = { target: RefObject<View | null>; extraProps: StepExtraProps };

export type ContextualHelp = {
  /**
   * Sets the steps of the next tour, in their order. Returns a function that removes this tour, to call when
   * the customer leaves the screen.
   */
  initOnboarding: (steps: ContextualHelpStepMeta[]) => () => void;
  startOnboarding: () => void;
  /** Removes the tour from the screen and forgets its steps. */
  clearOnboarding: () => void;
  steps: ContextualHelpStepMeta[];
  /** True from the start of a tour until it is cleared, even after its last step. */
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
