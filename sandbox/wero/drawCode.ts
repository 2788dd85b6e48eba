import makeCode from 'qrcode-generator';

/** A real code, as the picture that pages and applications show. */
export const drawCode = (text: string): string => {
  const code = makeCode(0, 'M');
  code.addData(text);
  code.make();
  return code.createDataURL(6, 4);
};
