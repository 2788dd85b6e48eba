/**
 * Script that sends the height of a page's content, at once and after each change. A page that isn't visible
 * yet has no height and sends 0.
 *
 * Nobody can scroll such a page sideways. So content that is too wide shrinks until it fits, as large text
 * needs it. A long word breaks instead. Otherwise, a merchant's name could make the amount too small to read.
 * The digits of an amount stay on one line, so that "8 000" never looks like 8.
 */
export const TELL_HEIGHT = `(function () {
  var retry;
  var texts = document.createTreeWalker(document.body, 4);
  while (texts.nextNode()) {
    var text = texts.currentNode;
    if (!text.parentElement.closest('style')) {
      text.data = text.data.replace(/(\\d) (?=\\d{3}(?!\\d))/g, '$1\\u00A0');
    }
    if (/\\S{17}/.test(text.data)) {
      text.parentElement.style.overflowWrap = 'anywhere';
    }
  }
  function fit() {
    var page = document.documentElement;
    var body = document.body;
    body.style.zoom = 1;
    var share = page.clientWidth / Math.max(page.scrollWidth, body.scrollWidth);
    body.style.zoom = Math.min(1, Math.max(0.5, share)) || 1;
  }
  function tell() {
    fit();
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
