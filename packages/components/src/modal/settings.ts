import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { ButtonKind } from '../buttons/ButtonLabel';
import type { PresenterSettings } from './presenterSettings';

export const modalKind = ['simpleDialog', 'dialog', 'info', 'alert', 'error', 'danger', 'panel'] as const;
export type ModalKind = (typeof modalKind)[number];

export type ModalButton = { text: string; onPress?: () => void; kind?: ButtonKind };

/** Props of the frame around a modal's content. Each kind uses some of them. */
export type ModalContentProps = {
  title?: string;
  primaryButton?: Omit<ModalButton, 'kind'>;
  secondaryButton?: ModalButton;
  isCloseIconHidden?: boolean;
  innerStyle?: StyleProp<ViewStyle>;
  closeButtonStyle?: StyleProp<ViewStyle>;
};

/** Request to show or hide a modal. */
export type ModalSettings = {
  /**
   * Identifies the modal. A request with the same id replaces the earlier one, and a hidden request removes
   * it.
   */
  uniqueID: string;
  modalProps: { isVisible: boolean; onModalHide?: () => void } & Partial<PresenterSettings>;
  modalKind: ModalKind;
  modalChildren?: ReactNode;
  contentProps?: ModalContentProps;
  /** For a message about a failed load. It loses its turn if a screen shows the failure itself. */
  yieldsToScreen?: boolean;
  /** Runs each time the modal appears or changes on screen. */
  onShowModal?: () => void;
  /** Runs after the customer has closed the modal, but not after code has closed it. */
  onUserClose?: () => void;
  /**
   * Runs if the application closes all modals, even if this one was still waiting. There will be no answer.
   */
  onDismiss?: () => void;
};

export const modalSettingsDefault: ModalSettings = {
  uniqueID: '',
  modalProps: { isVisible: false },
  modalKind: 'panel',
  modalChildren: null,
};
