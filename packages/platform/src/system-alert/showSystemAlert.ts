import { Alert } from 'react-native';
import type { SystemAlert } from './types';

/**
 * Shows a dialog of the system. Returns the text of the pressed button, or undefined if the customer closed
 * the dialog.
 */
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
