import { dialogLook } from './dialogLook';
import { skipSecondClick } from './skipSecondClick';
import type { SystemAlert } from './types';

/** Shows a dialog of the browser, above everything else in the application. */
export const showSystemAlert = ({
  title,
  message,
  buttons = [{ text: 'OK' }],
  isCancelable = false,
}: SystemAlert): Promise<string | undefined> =>
  new Promise((resolve) => {
    const dialog = element('dialog', dialogLook.dialog);
    dialog.setAttribute('aria-label', title);
    dialog.append(element('h2', dialogLook.title, title));
    if (message) {
      dialog.append(element('p', dialogLook.message, message));
    }
    for (const { text, isCancel } of buttons) {
      const button = element('button', isCancel ? dialogLook.cancel : dialogLook.button, text);
      button.addEventListener('click', () => dialog.close(text));
      dialog.append(button);
    }
    dialog.addEventListener('click', skipSecondClick, { capture: true });
    dialog.addEventListener('cancel', (event) => isCancelable || event.preventDefault());
    dialog.addEventListener('click', (event) => {
      if (isCancelable && isOutside(event, dialog)) {
        dialog.close();
      }
    });
    dialog.addEventListener('close', () => {
      dialog.remove();
      resolve(dialog.returnValue || undefined);
    });
    document.body.append(dialog);
    dialog.showModal();
  });

const element = <Tag extends keyof HTMLElementTagNameMap>(tag: Tag, look: object, text = '') => {
  const created = document.createElement(tag);
  Object.assign(created.style, look);
  created.textContent = text;
  return created;
};

/**
 * True if a press was outside the dialog. Browsers count the area around a dialog as the dialog itself, so
 * its position decides. A press by the keyboard has no position, but its target is a button.
 */
const isOutside = ({ target, clientX, clientY }: MouseEvent, dialog: HTMLElement) => {
  const { left, right, top, bottom } = dialog.getBoundingClientRect();
  return target === dialog && (clientX < left || clientX > right || clientY < top || clientY > bottom);
};
