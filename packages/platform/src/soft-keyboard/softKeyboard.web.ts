/** A browser opens its keyboard by itself. */
export const KeyboardUtils = { showKeyboard: () => {}, hideKeyboard: () => {} };
