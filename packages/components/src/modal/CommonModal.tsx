import { SystemWindow, useLatest } from '@zq/platform';
import { useEffect, useId, useState } from 'react';
import { Paragraph } from '../typography/Paragraph';
import { DialogModal, PanelModal, SimpleDialogModal, type ContentProps } from './contents';
import { InfoModal } from './InfoModal';
import { ModalBoundary } from './ModalBoundary';
import { useModalContext } from './modalContext';
import { ModalFrame } from './ModalFrame';
import type { ModalSettings } from './settings';

/** Draws the current modal over the application, and earlier ones until they have disappeared. */
export const CommonModal = () => {
  const { modalSettings, closeModal } = useModalContext();
  const nameID = useId();
  const [latest, setLatest] = useState(modalSettings);
  const [frames, setFrames] = useState(() => withLatest([], modalSettings));

  if (latest !== modalSettings) {
    setLatest(modalSettings);
    setFrames(withLatest(frames, modalSettings));
  }

  const closeAsUser = () => {
    const shown = frames.find(isVisible);
    if (shown) {
      closeModal().then(() => shown.onUserClose?.());
    }
  };

  const remove = (left: ModalSettings) => {
    setFrames((current) => current.filter((frame) => frame.uniqueID !== left.uniqueID || isVisible(frame)));
    reportHidden(left);
  };

  // If a new window opens on an iPhone, that window draws the open modal (`ModalPlace`). One that is closing is not
  // drawn there, so it counts as hidden now.
  const drawn = useLatest(frames);
  useEffect(() => () => drawn.current.filter((frame) => !isVisible(frame)).forEach(reportHidden), [drawn]);

  return (
    <SystemWindow
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      visible={frames.length > 0}
      onRequestClose={closeAsUser}
      aria-labelledby={nameID}
    >
      {frames.map((frame) => (
        <ModalFrame
          key={frame.uniqueID}
          settings={frame}
          // While one modal replaces another, a second tap meant for the old one must not press the new one.
          isPressable={isVisible(frame) && frames.length === 1}
          onPressBackdrop={closeAsUser}
          onHidden={() => remove(frame)}
        >
          <ModalBoundary onFailure={closeAsUser}>
            {contentOf(frame, {
              nameID: isVisible(frame) ? nameID : undefined,
              onPressClose: closeAsUser,
              closeModal,
            })}
          </ModalBoundary>
        </ModalFrame>
      ))}
    </SystemWindow>
  );
};

/** Waits for one frame. Then the window is gone, and the caller may open a window of the system. */
const reportHidden = ({ modalProps }: ModalSettings) =>
  void requestAnimationFrame(() => modalProps.onModalHide?.());

const isVisible = ({ modalProps }: ModalSettings) => modalProps.isVisible;

/** Returns the modals to draw. Those that are closing keep their last content, below the latest one. */
const withLatest = (frames: ModalSettings[], latest: ModalSettings): ModalSettings[] => {
  const others = frames.map((frame) => {
    const modalProps = frame.uniqueID === latest.uniqueID ? latest.modalProps : frame.modalProps;
    return { ...frame, modalProps: { ...modalProps, isVisible: false } };
  });
  return isVisible(latest)
    ? [...others.filter(({ uniqueID }) => uniqueID !== latest.uniqueID), latest]
    : others;
};

const contentOf = ({ modalKind, contentProps, modalChildren }: ModalSettings, host: ContentProps) => {
  const children =
    typeof modalChildren === 'string' ? (
      <Paragraph centered={modalKind !== 'panel'}>{modalChildren}</Paragraph>
    ) : (
      modalChildren
    );
  const props = { ...contentProps, ...host, children };
  switch (modalKind) {
    case 'simpleDialog':
      return <SimpleDialogModal {...props} />;
    case 'panel':
      return <PanelModal {...props} />;
    case 'info':
    case 'alert':
    case 'error':
    case 'danger':
      return <InfoModal {...props} modalKind={modalKind} />;
    // Used for "dialog", and for a kind that doesn't exist, which a web page can ask for.
    default:
      return <DialogModal {...props} />;
  }
};
