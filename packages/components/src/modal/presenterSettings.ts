/** Animation and backdrop of a modal. Each request can override the defaults below. */
export type PresenterSettings = {
  animationIn: 'fadeIn' | 'slideInUp';
  animationOut: 'fadeOut' | 'slideOutDown';
  animationInTiming: number;
  animationOutTiming: number;
  hasBackdrop: boolean;
  backdropColor: string;
  backdropOpacity: number;
  /**
   * The backdrop has timings of its own, so it can fade at another pace than the content moves.
   */
  backdropTransitionInTiming: number;
  backdropTransitionOutTiming: number;
  /**
   * Screen readers announce the backdrop as a button with this name.
   */
  backdropAccessibilityLabel: string;
  avoidKeyboard: boolean;
  onModalWillShow: () => void;
  onModalShow: () => void;
  onModalWillHide: () => void;
  onModalHide: () => void;
};

/**
 * Fills the four callbacks, so that the defaults are complete without doing anything.
 */
const nothing = () => {};

/**
 * No member of the type is optional, so a new setting doesn't compile until it has a default here.
 */
export const MODAL_DEFAULT: PresenterSettings & { isVisible: boolean } = {
  isVisible: false,
  animationIn: 'slideInUp',
  animationOut: 'slideOutDown',
  animationInTiming: 300,
  animationOutTiming: 300,
  hasBackdrop: true,
  backdropColor: '#000',
  backdropOpacity: 0.4,
  backdropTransitionInTiming: 300,
  backdropTransitionOutTiming: 300,
  backdropAccessibilityLabel: 'Fermer la modal',
  avoidKeyboard: true,
  onModalWillShow: nothing,
  onModalShow: nothing,
  onModalWillHide: nothing,
  onModalHide: nothing,
};
