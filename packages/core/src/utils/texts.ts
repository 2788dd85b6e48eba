/** Conversion between texts and Base64. Texts are encoded as UTF-8. */
export const Base64 = {
  encode: (text: string): string =>
    btoa(Array.from(new TextEncoder().encode(text), (octet) => String.fromCharCode(octet)).join('')),

  decode: (base64: string, charset = 'utf-8'): string =>
    new TextDecoder(charset).decode(Uint8Array.from(atob(base64), (octet) => octet.charCodeAt(0))),
};

/** Returns the value that a JSON text describes, or undefined if the text can't be read. */
export const parseJson = (text: string): unknown => {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
};

export const prependUrlSlashIfNecessary = (path: string): string =>
  path.startsWith('/') ? path : `/${path}`;
