export const INPUT_FOCUSED = 'KwiboInputFocused';

/** Script for the assistant's page. It waits for the field for the question, then gives it the focus. */
export const FOCUS_QUESTION_FIELD = `(function () {
  var watch = new MutationObserver(function () {
    var field = document.querySelector('.stl_kwibo__input');
    if (field) {
      // The panel can still be sliding in, and scrolling would make it jump.
      field.focus({ preventScroll: true });
      window.ReactNativeWebView.postMessage('${INPUT_FOCUSED}');
      watch.disconnect();
    }
  });
  watch.observe(document.body, { childList: true, subtree: true });
  setTimeout(function () { watch.disconnect(); }, 3000);
})(); true;`;
