/**
 * Script that sends the height of a page's content, at once and after each change. A page that isn't visible
 * yet has no height and sends 0.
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
