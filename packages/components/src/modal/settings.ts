import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { ButtonKind } from '../buttons/ButtonLabel';
import type { PresenterSettings } from './presenterSettings';

export const modalKind = ['simpleDialog', 'dialog', 'info', 'alert', 'error', 'danger', 'panel'] as const;
export type ModalKind = (typeof modalKind)[number];

export type ModalButton = { text: string; onPress?: () => void; kind?: ButtonKind };

/** What the frame of a kind reads; each kind takes its own share. */
export type ModalContentProps = {
  title?: string;
  primaryButton?: Omit<ModalButton, 'kind'>;
  secondaryButton?: ModalButton;
  isCloseIconHidden?: boolean;
  innerStyle?: StyleProp<ViewStyle>;
  closeButtonStyle?: StyleProp<ViewStyle>;
};

/** One request for a modal. */
export type ModalSettings = {
  /** Requests of the same identity replace each other, and a hidden one withdraws the others. */
  uniqueID: string;
  modalProps: { isVisible: boolean; onModalHide?: () => void } & Partial<PresenterSettings>;
  modalKind: ModalKind;
  modalChildren?: ReactNode;
  contentProps?: ModalContentProps;
  /** Tells a failure that a screen may show in place of what it could not load: once one does, this gives up its turn. */
  yieldsToScreen?: boolean;
  /** Called each time the request comes on screen or is changed there. */
  onShowModal?: () => void;
  /** Called after the customer has closed the modal, never after a close by code. */
  onUserClose?: () => void;
  /** Called when the application closes all modals, for those that still waited too: no answer will come any more. */
  onDismiss?: () => void;
};

export const modalSettingsDefault: ModalSettings = {
  uniqueID: '',
  modalProps: { isVisible: false },
  modalKind: 'panel',
  modalChildren: null,
};
