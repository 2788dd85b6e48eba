/** In a browser, whose own functions only know texts. */
export const toBase64 = async (file: Blob): Promise<string> =>
  btoa(Array.from(new Uint8Array(await file.arrayBuffer()), (octet) => String.fromCharCode(octet)).join(''));
