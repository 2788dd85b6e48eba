/** Converts a file to Base64. For browsers, whose own function only accepts text. */
export const toBase64 = async (file: Blob): Promise<string> =>
  btoa(Array.from(new Uint8Array(await file.arrayBuffer()), (octet) => String.fromCharCode(octet)).join(''));
