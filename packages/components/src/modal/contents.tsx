/*
 * Frames the content of a modal in one of three ways: a card without padding, a padded card that
 * scrolls, or a panel with a title row. Each frame passes `nameID` to exactly one view, because a
 * screen reader finds the modal's name through that id.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { ShadedScrollView } from '../page/ShadedScrollView';
import { Paragraph } from '../typography/Paragraph';
import { Wrapper } from '../typography/Wrapper';
import { RowWrapper } from '../typography/wrappers';
import { CloseButton } from './CloseButton';
import { StyledModalWrapper, StyledPanelWrapper, StyledSimpleModalWrapper } from './containers';
import type { Closing } from './ModalQueue';
import type { ModalContentProps } from './settings';

export type ContentProps = ModalContentProps & {
  /** Id for the text that names the modal for screen readers. */
  nameID?: string;
  onPressClose: () => void;
  /**
   * The result lets a caller continue one frame after the closing, through `then`.
   */
  closeModal: () => Closing;
  children?: ReactNode;
};

/**
 * Neither pads nor scrolls, so the children have to do both if they need it.
 */
export const SimpleDialogModal = ({ innerStyle, nameID, children }: ContentProps) => (
  <StyledSimpleModalWrapper nativeID={nameID} style={innerStyle}>
    {children}
  </StyledSimpleModalWrapper>
);

export const DialogModal = ({ innerStyle, nameID, children }: ContentProps) => (
  <StyledModalWrapper nativeID={nameID} style={innerStyle}>
    <ShadedScrollView>{children}</ShadedScrollView>
  </StyledModalWrapper>
);

/**
 * The title carries the name if there is one, otherwise the whole panel does. The children sit
 * outside any scroll view, and the close icon shows unless it is hidden explicitly.
 */
export const PanelModal = ({
  title,
  isCloseIconHidden = false,
  innerStyle,
  closeButtonStyle,
  nameID,
  onPressClose,
  children,
}: ContentProps) => (
  <StyledPanelWrapper nativeID={title ? undefined : nameID} style={innerStyle}>
    <RowWrapper>
      {title && (
        <Wrapper kind="regular" style={styles.title}>
          <Paragraph kind="semiTitle" nativeID={nameID} accessibilityRole="header">
            {title}
          </Paragraph>
        </Wrapper>
      )}
      {!isCloseIconHidden && <CloseButton onPress={onPressClose} innerStyle={closeButtonStyle} />}
    </RowWrapper>
    {children}
  </StyledPanelWrapper>
);

// Raises the title a little, so that it lines up with the close icon beside it.
const styles = StyleSheet.create({ title: { flexShrink: 1, marginTop: -4 } });
