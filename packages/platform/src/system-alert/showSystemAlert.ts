import { Alert } from 'react-native';
import type { SystemAlert } from './types';

/** Asks in the system's own dialog; gives the text of the button that was pressed, or nothing. */
export const showSystemAlert = ({
  title,
  message = '',
  buttons = [{ text: 'OK' }],
  isCancelable = false,
}: SystemAlert): Promise<string | undefined> =>
  new Promise((resolve) => {
    Alert.alert(
      title,
      message,
      buttons.map(({ text, isCancel }) => ({
        text,
        style: isCancel ? 'cancel' : 'default',
        onPress: () => resolve(text),
      })),
      { cancelable: isCancelable, onDismiss: () => resolve(undefined) },
    );
  });
