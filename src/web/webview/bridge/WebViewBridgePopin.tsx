import { Button, ButtonLabel, Modal, RichText, Wrapper } from '@zq/components';
import { useIsOnTop } from '@zq/core';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import type { WebViewBridgeStore } from './useBridge';

/**
 * Message of a page, shown by the application's modal host. If the customer is at another screen, such as another
 * tab, the message waits until they return to the page.
 */
export const WebViewBridgePopin = ({ webViewBridgeStore }: { webViewBridgeStore: WebViewBridgeStore }) => {
  const { state, dispatch } = webViewBridgeStore;
  const { popinV2ModalVisible, modalContent } = state;
  const isVisible = useIsOnTop() && popinV2ModalVisible;

  useEffect(() => {
    if (!isVisible) {
      return undefined;
    }
    const { typepopin, description, buttons, onRequestClose } = modalContent;
    // Ignores a second press while the message is closing. The page expects one answer.
    let isOpen = true;
    const answer = (tellPage: () => void) => {
      if (isOpen) {
        isOpen = false;
        dispatch({ type: 'hidePopinModal' });
        tellPage();
      }
    };
    const close = () => answer(onRequestClose);
    // A page can ask its next question at once. In the same modal, a double press would answer that one, too.
    const uniqueID = `PRI_WebViewBridgePopin${asked++}`;
    Modal.show({
      uniqueID,
      modalKind: typepopin,
      modalProps: { isVisible: true },
      onUserClose: close,
      onDismiss: close,
      modalChildren: (
        <View style={styles.content}>
          <Wrapper kind="huge" marginHorizontal>
            <RichText html={description} />
          </Wrapper>
          <Wrapper centered style={styles.buttons}>
            {buttons.map(({ text, theme, onPress }, position) => (
              <Button
                // oxlint-disable-next-line react/no-array-index-key -- a page may give two buttons one text
                key={position}
                kind={theme}
                accessibilityLabel={text}
                onPress={() => answer(onPress)}
              >
                <ButtonLabel>{text}</ButtonLabel>
              </Button>
            ))}
          </Wrapper>
        </View>
      ),
    });
    return () => Modal.close(uniqueID);
  }, [isVisible, modalContent, dispatch]);

  return null;
};

let asked = 0;

const styles = StyleSheet.create({ content: { paddingTop: 16 }, buttons: { gap: 12 } });
