/*
 * Turns two page calls into dispatched actions for the date picker and the full screen. The page's
 * values are turned into texts or flags first. Each payload also carries closures over `webview`,
 * so that whatever handles the state can answer the page later without knowing its callbacks.
 */
import { formatDateFr } from '@zq/core';
import { callPage } from './callPage';
import type { BridgeMethods } from './methodNames';
import { toText } from './toText';

/** Methods for the date picker and the full screen. */
export const overlayMethods = {
  showDatePicker: ({ parameters, dispatch, webview }) => {
    const answer = (date: string) => callPage(webview, 'callback_showDatePicker', date);
    dispatch({
      type: 'showDatePicker',
      payload: {
        datePre: toText(parameters.datePre),
        dateMin: toText(parameters.dateMin),
        dateMax: toText(parameters.dateMax),
        // A date and a cancel go to the same callback, so the page tells them apart by the empty
        // text.
        onConfirm: (date) => answer(formatDateFr(date)),
        onCancel: () => answer(''),
      },
    });
  },

  rotationPleinEcran: ({ parameters, dispatch, webview, navigation }) => {
    // A page that isn't on a screen has nothing to fill.
    if (!navigation) {
      return;
    }
    const {
      rotationBool,
      pleinEcranBool,
      paysageForceBool,
      closeButtonVisible = pleinEcranBool,
    } = parameters;
    // Only the text 'true' sets a flag, so a boolean true counts as false. With `pleinEcranBool:
    // 'true'` alone, the close button shows too, through the default above.
    dispatch({
      type: 'setFullScreen',
      payload: {
        isRotationActive: rotationBool === 'true',
        isFullScreenEnabled: pleinEcranBool === 'true',
        isLandscapeMandatory: paysageForceBool === 'true',
        isCloseButtonVisible: closeButtonVisible === 'true',
        exitAction: () => callPage(webview, 'closePleinEcranSucces'),
        setParams: (parameters) => navigation.setParams(parameters),
      },
    });
  },
} satisfies BridgeMethods;
