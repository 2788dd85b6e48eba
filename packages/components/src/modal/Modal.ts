import type { ModalSettings } from './settings';

/** The way to the modal host for code outside the screen tree: stores, services, the transport. */
export class Modal {
  static modalActionsRef: {
    show: (settings: ModalSettings) => void;
    closeAll?: () => void;
    isWanted?: (uniqueID: string) => boolean;
    inFront?: () => ModalSettings | undefined;
    yieldToScreen?: (isShownToo?: boolean) => void;
  } | null = null;

  /** Without a host on screen the request is dropped. */
  static show(settings: ModalSettings): void {
    Modal.modalActionsRef?.show(settings);
  }

  /** On screen, or waiting for its turn. */
  static isWanted(uniqueID: string): boolean {
    return Modal.modalActionsRef?.isWanted?.(uniqueID) ?? false;
  }

  /** What is on screen. */
  static inFront(): ModalSettings | undefined {
    return Modal.modalActionsRef?.inFront?.();
  }

  /**
   * Something has taken the place of a content that failed to load. What still waits to tell of it, say behind the panel
   * that shows this, would come when it is no longer true. With `isShownToo`, what tells of it already goes as well: it
   * would read as what has become of something else.
   */
  static yieldToScreen(isShownToo = false): void {
    Modal.modalActionsRef?.yieldToScreen?.(isShownToo);
  }

  /** What is on screen goes, and what waits never shows. */
  static closeAll(): void {
    Modal.modalActionsRef?.closeAll?.();
  }
}
