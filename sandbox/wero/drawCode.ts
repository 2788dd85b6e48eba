import makeCode from 'qrcode-generator';

/** Returns the picture of a real QR code. */
export const drawCode = (text: string): string => {
  const code = makeCode(0, 'M');
  code.addData(text);
  code.make();
  return code.createDataURL(6, 4);
};
