/** Run in a text that is only read, has whatever is pressed there lead nowhere. */
export const STAY = "addEventListener('click',function(event){event.preventDefault()},true);";

/**
 * Run there too, has everything keep its place: what a stranger wrote into the text may not cover the rest, nor say how
 * it looks. The bank's own styles come before the first word; what stands in its named blocks is data and counts as none.
 */
export const KEEP_IN_PLACE = `(function () {
  var texts = document.createTreeWalker(document, 4);
  var first = texts.nextNode();
  while (first && (!first.data.trim() || first.parentElement.closest('style,script,title,[hidden],[id]'))) {
    first = texts.nextNode();
  }
  document.querySelectorAll('style,link').forEach(function (sheet) {
    if (first && first.compareDocumentPosition(sheet) & 4) {
      sheet.remove();
    }
  });
  document.querySelectorAll('body *').forEach(function (element) {
    if (!element.style) {
      return;
    }
    function set(name, value) {
      element.style.setProperty(name, value, 'important');
    }
    ['transform', 'translate', 'rotate', 'scale', 'animation', 'transition', 'outline', 'box-shadow'].forEach(
      function (name) {
        set(name, 'none');
      }
    );
    set('position', 'static');
    set('z-index', 'auto');
    var look = getComputedStyle(element);
    ['margin-top', 'margin-right', 'margin-bottom', 'margin-left', 'text-indent'].forEach(function (name) {
      if (parseFloat(look.getPropertyValue(name)) < 0) {
        set(name, '0');
      }
    });
    if (look.overflow === 'visible' && parseFloat(look.height) < element.scrollHeight) {
      set('height', 'auto');
      set('max-height', 'none');
    }
  });
})();`;

/** Pictures, fonts and styles come with the text or from the bank: whoever else keeps them could change them. */
const SOURCES = [
  'data:',
  globalThis.location?.origin,
  process.env.EXPO_PUBLIC_SITE_URL,
  process.env.EXPO_PUBLIC_STATICS_URL,
  ...(process.env.EXPO_PUBLIC_BANK_DOMAINS ?? '')
    .split(',')
    .filter(Boolean)
    .map((domain: string) => `https://*.${domain}`),
]
  .filter(Boolean)
  .join(' ');

type OwnScript = { script: string; nonce: string };

/**
 * The text as it is shown beside what it is about. Strangers may have written parts of it, which must not put another
 * text in its place: only our own script runs, and neither forms nor frames lead anywhere. Nor does a page that would
 * forward by itself, for which there is no policy.
 */
export const secureText = (html: string, own?: OwnScript): string => {
  const scripts = own ? `'nonce-${own.nonce}'` : "'none'";
  const policy = `default-src ${SOURCES};style-src 'unsafe-inline' ${SOURCES};script-src ${scripts};object-src 'none';frame-src 'none';form-action 'none';base-uri 'none'`;
  const first = `<meta http-equiv="Content-Security-Policy" content="${policy}">`;
  return html
    .replaceAll(/http-equiv/gi, 'data-$&')
    .replace(
      DOCTYPE,
      (found) => found + first + (own ? `<script nonce="${own.nonce}">${own.script}</script>` : ''),
    );
};

/** It decides how the text is laid out, and only counts at the very beginning. */
const DOCTYPE = /^\s*(?:<!doctype[^>]*>)?/i;
