import { useEffect } from 'react';
import { Modal, type ModalProps } from 'react-native';

/**
 * Window above the application. When it closes, a browser returns the focus to the control that had it. If
 * that control is disabled by then, the group around it takes the focus. Otherwise, a screen reader would say
 * nothing, and the next Tab would start at the top.
 */
export const SystemWindow = (props: ModalProps) => {
  const { visible } = props;
  useEffect(() => {
    // Unit tests show windows without a browser.
    if (!visible || !globalThis.document) {
      return undefined;
    }
    const group = document.activeElement?.parentElement?.closest<HTMLElement>('[tabindex]');
    const returnFocus = () => {
      if (document.activeElement === document.body) {
        group?.focus({ preventScroll: true });
      }
    };
    return () => void setTimeout(returnFocus, 100);
  }, [visible]);
  return <Modal {...props} />;
};
