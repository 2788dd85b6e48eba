import { modalSettingsDefault, type ModalSettings } from './settings';
import { onceGone } from './shown';

/** Opens and closes modals from code outside the screens, such as stores, services and the transport. */
export class Modal {
  static modalActionsRef: {
    show: (settings: ModalSettings) => void;
    closeAll?: () => void;
    isWanted?: (uniqueID: string) => boolean;
    inFront?: () => ModalSettings | undefined;
    yieldToScreen?: (isShownToo?: boolean) => void;
  } | null = null;

  /** Shows a modal. Does nothing if the modal host isn't mounted. */
  static show(settings: ModalSettings): void {
    Modal.modalActionsRef?.show(settings);
  }

  /** Closes a modal, or drops it if it is still waiting. None of its callbacks runs. */
  static close(uniqueID: string): void {
    Modal.show({ ...modalSettingsDefault, uniqueID });
  }

  /** True if the modal is on screen or waiting for its turn. */
  static isWanted(uniqueID: string): boolean {
    return Modal.modalActionsRef?.isWanted?.(uniqueID) ?? false;
  }

  /** Returns the modal on screen. */
  static inFront(): ModalSettings | undefined {
    return Modal.modalActionsRef?.inFront?.();
  }

  /**
   * Runs a step that may open another window, such as an answer to a page of the bank. While a modal closes, an iPhone
   * would close that window instead. So the step waits there until the modals on screen have gone, but for a second at
   * most. Everywhere else, it runs at once.
   */
  static onceGone(step: () => void): void {
    onceGone(step);
  }

  /**
   * Drops the waiting messages about failed loads (`yieldsToScreen`), because a screen shows the failure
   * itself. Shown later, they would no longer be true. With `isShownToo`, such a message on screen closes as
   * well. Otherwise the customer would take it for the result of something else.
   */
  static yieldToScreen(isShownToo = false): void {
    Modal.modalActionsRef?.yieldToScreen?.(isShownToo);
  }

  /** Closes the modal on screen and drops those that wait. */
  static closeAll(): void {
    Modal.modalActionsRef?.closeAll?.();
  }
}
