import { useEffect, useRef, useState } from 'react';
import { Modal, Platform, type ModalProps } from 'react-native';
import { openWindows } from './openWindows';

/** One that opens says so much sooner, also when it fades in. */
const PATIENCE_MS = 1_000;

/**
 * A window of the system over the application. An iPhone drops it without a word while another one is open or still
 * leaving, be it a choice of days, a document or the camera. What is asked for stays asked for: there it tries again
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
      // It has been given its size.
      onOrientationChange={(event) => {
        opened.current = attempt;
        onOrientationChange?.(event);
      }}
    />
  );
};
