/*
 * Lays out a modal message from top to bottom: close button, pictogram, text and buttons. The
 * cross calls `onPressClose`, while both buttons go through `answer`, which closes the modal
 * before it runs their own action.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '../buttons/Button';
import { ButtonLabel } from '../buttons/ButtonLabel';
import { Icon } from '../icons';
import { ShadedScrollView } from '../page/ShadedScrollView';
import { useTheme } from '../theme';
import { Wrapper } from '../typography/Wrapper';
import { CloseButton } from './CloseButton';
import { StyledModalWrapper } from './containers';
import type { ContentProps } from './contents';
import type { ModalButton } from './settings';

/**
 * The keys also define `InfoKind`, so a new kind needs its pictogram here before it can be passed
 * as `modalKind`.
 */
const PICTOGRAMS = {
  info: 'picto_info',
  error: 'picto_err',
  alert: 'picto_alert',
  danger: 'picto_danger',
} as const;

export type InfoKind = keyof typeof PICTOGRAMS;

/** Message with a pictogram and up to two buttons. */
export const InfoModal = ({
  modalKind,
  primaryButton,
  secondaryButton,
  isCloseIconHidden = false,
  innerStyle,
  closeButtonStyle,
  nameID,
  onPressClose,
  closeModal,
  children,
}: ContentProps & { modalKind: InfoKind }) => {
  // Styles for the pictogram, applied only for `info` and `error`. The other two kinds are drawn
  // without one.
  const { iconType } = useTheme().components.modal;

  // The action waits for the promise of `closeModal`, so it may open another modal or screen.
  // Without an `onPress`, the button just closes the modal.
  const answer = ({ text, onPress }: ModalButton, kind: ModalButton['kind']) => (
    <Button kind={kind} accessibilityLabel={text} onPress={() => closeModal().then(() => onPress?.())}>
      <ButtonLabel>{text}</ButtonLabel>
    </Button>
  );

  // `nameID` marks the message as the name of the window. The second button is drawn only along
  // with a first one, which then gets a gap below it.
  return (
    <StyledModalWrapper style={innerStyle}>
      {!isCloseIconHidden && <CloseButton onPress={onPressClose} innerStyle={closeButtonStyle} />}
      <Wrapper kind="regular" centered>
        <Icon
          name={PICTOGRAMS[modalKind]}
          size={48}
          style={modalKind === 'info' || modalKind === 'error' ? iconType[modalKind] : undefined}
        />
      </Wrapper>
      {/* A long message scrolls, so that its buttons stay visible. */}
      <Wrapper kind="large" style={styles.message}>
        <ShadedScrollView>
          <View nativeID={nameID}>{children}</View>
        </ShadedScrollView>
      </Wrapper>
      {primaryButton && (
        <Wrapper centered>
          <Wrapper kind={secondaryButton && 'regular'}>{answer(primaryButton, 'primary')}</Wrapper>
          {secondaryButton && answer(secondaryButton, secondaryButton.kind ?? 'dark-outline')}
        </Wrapper>
      )}
    </StyledModalWrapper>
  );
};

/**
 * Lets the message give up height when space is short; without it, the text would push the buttons
 * out instead of scrolling.
 */
const styles = StyleSheet.create({ message: { flexShrink: 1 } });
