/**
 * Script that fits a page's content into its width and sends its height, at once and after each change. A page
 * that isn't visible yet has no height and sends 0.
 *
 * Nobody can scroll such a page sideways, so content that is too wide shrinks until it fits. Enlarged text is
 * often too wide. Boxes that cut or scroll their content show all of it. Long words break, and long texts wrap.
 * Otherwise, a merchant's name could make the amount too small to read. The digits of an amount stay on one
 * line, so that "8 000" never looks like 8.
 *
 * The page first gets the width that its content needs. Then it is measured again, because a box that is as wide
 * as the page grows with it. If the box has a padding, too, the end of an amount would still be cut off.
 *
 * The page shrinks by `transform`. As far as known, `zoom` has no effect on text that `enlargeText` has enlarged
 * on an iPhone.
 *
 * `largestArea` is the largest area that the phone can draw, in square points. A longer text shrinks, too.
 */
export const tellHeight = (largestArea = Infinity): string => `(function () {
  var largestArea = ${largestArea};
  var retry;
  var texts = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
  while (texts.nextNode()) {
    var text = texts.currentNode;
    if (!text.parentElement.closest('style')) {
      text.data = text.data.replace(/(\\d) (?=\\d{3}(?!\\d))/g, '$1\\u00A0');
    }
    if (/\\S{17}/.test(text.data)) {
      text.parentElement.style.overflowWrap = 'anywhere';
    }
    if (text.data.length > 17 && getComputedStyle(text.parentElement).whiteSpace === 'nowrap') {
      text.parentElement.style.whiteSpace = 'normal';
    }
  }
  document.querySelectorAll('img').forEach(function (picture) {
    picture.style.maxWidth = '100%';
    picture.style.objectFit = 'contain';
  });
  function fit() {
    var page = document.documentElement;
    var body = document.body;
    var look = body.style;
    look.transform = look.width = look.marginBottom = '';
    document.querySelectorAll('body *').forEach(function (box) {
      if (box.clientWidth > 50 && box.scrollWidth > box.clientWidth) {
        box.style.overflow = 'visible';
      }
    });
    var left = body.getBoundingClientRect().left;
    function shareThatFits() {
      return (page.clientWidth - left) / (Math.max(page.scrollWidth, body.scrollWidth) - left);
    }
    function shrink(share) {
      look.transform = '';
      look.width = (page.clientWidth - 2 * left) / share + 'px';
      share = shareThatFits();
      look.transformOrigin = '0 0';
      look.transform = 'scale(' + share + ')';
      look.marginBottom = body.offsetHeight * (share - 1) + 'px';
    }
    var share = shareThatFits();
    if (share > 0 && share < 1) {
      shrink(share);
    }
    share = Math.min(share, 1);
    while (share > 0.1 && measure() * page.clientWidth > largestArea) {
      share *= 0.95;
      shrink(share);
    }
  }
  function measure() {
    var box = document.documentElement.getBoundingClientRect();
    return Math.ceil(box.height + box.top) || document.body.scrollHeight;
  }
  function tell() {
    fit();
    clearTimeout(retry);
    if (!window.ReactNativeWebView) {
      retry = setTimeout(tell, 200);
      return;
    }
    window.ReactNativeWebView.postMessage(String(measure()));
  }
  addEventListener('load', tell);
  addEventListener('resize', tell);
  if (window.ResizeObserver) {
    new window.ResizeObserver(tell).observe(document.documentElement);
  }
  tell();
})(); true;`;
