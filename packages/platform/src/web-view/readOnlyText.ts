/** Run in a text that is only read, has whatever is pressed there lead nowhere. */
export const STAY = "addEventListener('click',function(event){event.preventDefault()},true);";

type OwnScript = { script: string; nonce: string };

/**
 * The text as it is shown beside what it is about. Strangers may have written parts of it, which must not put another
 * text in its place: only our own script runs, and neither forms nor frames lead anywhere. Nor does a page that would
 * forward by itself, for which there is no policy.
 */
export const secureText = (html: string, own?: OwnScript): string => {
  const scripts = own ? `'nonce-${own.nonce}'` : "'none'";
  const policy = `script-src ${scripts};object-src 'none';frame-src 'none';form-action 'none';base-uri 'none'`;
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
