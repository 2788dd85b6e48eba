/** Script for a read-only text. It stops every link and button in the text. */
export const STAY = "addEventListener('click',function(event){event.preventDefault()},true);";

/**
 * Script for a read-only text. It keeps everything in its place, because parts that a stranger wrote must not
 * cover the rest or change its style. Styles after the first visible word are removed, because the bank's own
 * come before it. Blocks with an `id` contain data and don't count as words.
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

/**
 * Allowed sources of pictures, fonts and styles: the text itself and the bank. Anybody else could change them
 * later.
 */
const SOURCES = [
  'data:',
  globalThis.location?.origin,
  process.env.EXPO_PUBLIC_SITE_URL,
  process.env.EXPO_PUBLIC_STATICS_URL,
  ...(process.env.EXPO_PUBLIC_BANK_DOMAINS ?? '')
    .split(',')
    .filter(Boolean)
    .map((domain) => `https://*.${domain}`),
]
  .filter(Boolean)
  .join(' ');

type OwnScript = { script: string; nonce: string };

/**
 * Adds a security policy to a read-only text. Strangers may have written parts of it, which must not replace
 * the text. Only our own script runs, and neither forms nor frames work. Automatic redirects are removed,
 * because no policy covers them.
 */
export const secureText = (html: string, own?: OwnScript): string => {
  const scripts = own ? `'nonce-${own.nonce}'` : "'none'";
  const policy = `default-src ${SOURCES};style-src 'unsafe-inline' ${SOURCES};script-src ${scripts};object-src 'none';frame-src 'none';form-action 'none';base-uri 'none'`;
  const first = `<meta http-equiv="Content-Security-Policy" content="${policy}">${AS_WIDE_AS_THE_PHONE}`;
  return html
    .replaceAll(/http-equiv/gi, 'data-$&')
    .replace(
      DOCTYPE,
      (found) => found + first + (own ? `<script nonce="${own.nonce}">${own.script}</script>` : ''),
    );
};

/**
 * Width for a text that names none. Without it, an iPhone lays the text out for a computer, in tiny letters.
 */
const AS_WIDE_AS_THE_PHONE = '<meta name="viewport" content="width=device-width">';

/** Finds the document type. It decides how the text is laid out, but only if nothing comes before it. */
const DOCTYPE = /^\s*(?:<!doctype[^>]*>)?/i;
