/** Does nothing, because a browser opens its keyboard by itself. */
export const KeyboardUtils = { showKeyboard: () => {}, hideKeyboard: () => {} };
