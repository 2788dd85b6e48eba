import { noteChange } from './changes';
import { decodeCharacterReferences } from './decodeCharacterReferences';
import type { ModalSettings } from './settings';

/** Result of closing a modal. `then` runs its callback one frame later, when the change has been applied. */
export type Closing = { then: (callback: () => void) => void };

/** Requested modals in their order of arrival. The first one is on screen. */
export class ModalQueue {
  private requests: ModalSettings[] = [];

  constructor(private readonly draw: (settings: ModalSettings) => void) {}

  request = (settings: ModalSettings): void => {
    const { isVisible } = settings.modalProps;
    const position = this.requests.findIndex(({ uniqueID }) => uniqueID === settings.uniqueID);

    if (position === -1) {
      if (isVisible) {
        this.requests.push(settings);
        if (this.requests[0] === settings) {
          noteChange();
          this.present(settings);
        }
      }
    } else if (isVisible) {
      this.requests[position] = settings;
      if (position === 0) {
        this.present(settings);
      }
    } else if (position === 0) {
      this.requests[0] = settings;
      this.close();
    } else {
      this.requests.splice(position, 1);
    }
  };

  has = (uniqueID: string): boolean => this.requests.some((request) => request.uniqueID === uniqueID);

  inFront = (): ModalSettings | undefined => this.requests[0];

  yieldToScreen = (isShownToo = false): void => {
    this.requests = this.requests.filter((request, position) => position === 0 || !request.yieldsToScreen);
    if (isShownToo && this.requests[0]?.yieldsToScreen) {
      this.close();
    }
  };

  /**
   * Closes the modal on screen, or all of them if the argument is `true`. Press handlers pass their event
   * here, which must not close all.
   */
  close = (all?: unknown): Closing => {
    const dismissed = all === true ? this.requests : [];
    const closed = this.requests[0];
    this.requests = this.requests.slice(all === true ? this.requests.length : 1);
    if (closed) {
      noteChange();
      this.draw({ ...closed, modalProps: { ...closed.modalProps, isVisible: false } });
    }
    dismissed.forEach(({ onDismiss }) => onDismiss?.());
    const next = this.requests[0];
    if (closed && next) {
      this.present(next);
    }
    // oxlint-disable-next-line unicorn/no-thenable
    return { then: (callback) => void requestAnimationFrame(() => callback()) };
  };

  private present(settings: ModalSettings) {
    const { modalChildren } = settings;
    this.draw(
      typeof modalChildren === 'string'
        ? { ...settings, modalChildren: decodeCharacterReferences(modalChildren) }
        : settings,
    );
    settings.onShowModal?.();
  }
}
