/**
 * Run in a page, has it send how high its content is: at once, and whenever that changes. A page that nobody sees yet
 * has no height and says 0.
 */
export const TELL_HEIGHT = `(function () {
  var retry;
  function tell() {
    clearTimeout(retry);
    if (!window.ReactNativeWebView) {
      retry = setTimeout(tell, 200);
      return;
    }
    var box = document.documentElement.getBoundingClientRect();
    window.ReactNativeWebView.postMessage(String(Math.ceil(box.height + box.top) || document.body.scrollHeight));
  }
  addEventListener('load', tell);
  addEventListener('resize', tell);
  if (window.ResizeObserver) {
    new ResizeObserver(tell).observe(document.documentElement);
  }
  tell();
})(); true;`;
