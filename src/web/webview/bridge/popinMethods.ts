import { Base64 } from '@zq/core';
import { callPage } from './callPage';
import type { BridgeMethods } from './methodNames';
import type { PopinButton } from './popinStore';
import { toText } from './toText';

/**
 * Methods that show a message in the application's own modals. The page gets an answer once a button is
 * pressed.
 */
export const popinMethods = {
  ouvrirPopin: ({ parameters, dispatch, webview }) => {
    const { typeMessage, libelleBouton1, libelleBouton2, texteMessage } = parameters;
    const buttons: PopinButton[] = [];
    const place = (label: unknown, answer: () => void) => {
      const button = { text: toText(label), onPress: answer };
      if (label === CANCEL) {
        buttons.push({ ...button, theme: 'dark-outline' });
      } else {
        buttons.unshift({ ...button, theme: 'primary' });
      }
    };
    place(libelleBouton1, () => callPage(webview, 'clicPopinBouton1', '0'));
    if (libelleBouton2) {
      place(libelleBouton2, () => callPage(webview, 'clicPopinBouton2', '1'));
    }
    dispatch({
      type: 'showPopinModal',
      payload: {
        modalContent: {
          typepopin: kindOf(typeMessage, ['ERR', 'ERROR']),
          description: toText(texteMessage),
          buttons,
          onRequestClose: () => {},
        },
      },
    });
  },

  ouvrirPopinV2: ({ parameters, dispatch, webview }) => {
    const { typepopin, message, isMessageB64, boutons } = parameters;
    const answer = (value: number | string) => callPage(webview, 'callback_ouvrirPopinV2', value);
    const text = toText(message);
    dispatch({
      type: 'showPopinModal',
      payload: {
        modalContent: {
          typepopin: kindOf(typepopin, ['ERR']),
          description: isMessageB64 ? decode(text) : text,
          buttons: (Array.isArray(boutons) ? boutons : []).map(
            (button: { label?: unknown; color?: unknown } | null, index) => ({
              text: toText(button?.label),
              theme: button?.color === 'G' ? 'primary' : 'dark-outline',
              onPress: () => answer(index + 1),
            }),
          ),
          onRequestClose: () => answer('0'),
        },
      },
    });
  },
} satisfies BridgeMethods;

const CANCEL = 'Annuler';

/** Decodes a message. Returns it as it is if that fails, because the page waits for an answer. */
const decode = (text: string): string => {
  try {
    return Base64.decode(text);
  } catch {
    return text;
  }
};

/** Returns the kind of the modal. Each method has its own words for an error. */
const kindOf = (name: unknown, errors: unknown[]) =>
  name === 'INFO' ? 'info' : errors.includes(name) ? 'error' : 'dialog';
