/** Conversion between texts and Base64. Texts are encoded as UTF-8. */
export const Base64 = {
  encode: (text: string): string =>
    btoa(Array.from(new TextEncoder().encode(text), (octet) => String.fromCharCode(octet)).join('')),

  decode: (base64: string, charset = 'utf-8'): string =>
    new TextDecoder(charset).decode(Uint8Array.from(atob(base64), (octet) => octet.charCodeAt(0))),
};

export const prependUrlSlashIfNecessary = (path: string): string =>
  path.startsWith('/') ? path : `/${path}`;
