import { useEffect, useRef, useState } from 'react';
import { Modal, Platform, type ModalProps } from 'react-native';
import { openWindows } from './openWindows';

/** Milliseconds within which a window has reported that it is open, even if it fades in. */
const PATIENCE_MS = 1_000;

/**
 * Window of the system over the application. An iPhone ignores it without an error while another window is
 * open or still closing, such as a date picker, a document or the camera. There, this component tries again
 * until the window is open.
 */
export const SystemWindow = ({ visible = true, onShow, onOrientationChange, ...props }: ModalProps) => {
  const [attempt, setAttempt] = useState(0);
  const opened = useRef<number>(undefined);

  useEffect(() => {
    if (!visible || Platform.OS !== 'ios') {
      return undefined;
    }
    const limit = setTimeout(() => {
      if (opened.current !== attempt) {
        setAttempt(attempt + 1);
      }
    }, PATIENCE_MS);
    return () => clearTimeout(limit);
  }, [visible, attempt]);

  useEffect(() => {
    if (!visible) {
      opened.current = undefined;
      return undefined;
    }
    return openWindows.add();
  }, [visible]);

  return (
    <Modal
      key={attempt}
      supportedOrientations={['portrait', 'landscape']}
      {...props}
      visible={visible}
      onShow={(event) => {
        opened.current = attempt;
        onShow?.(event);
      }}
      // The window has a size, so it is open.
      onOrientationChange={(event) => {
        opened.current = attempt;
        onOrientationChange?.(event);
      }}
    />
  );
};
