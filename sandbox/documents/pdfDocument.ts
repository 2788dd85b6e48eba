/** Returns a PDF file with one page: a title, then lines of text. */
export const pdfDocument = (title: string, lines: readonly string[]): Uint8Array<ArrayBuffer> => {
  const text = [
    'BT',
    `/Title 20 Tf 56 770 Td ${inPdf(title)} Tj`,
    '/Text 12 Tf 0 -20 Td 20 TL',
    ...lines.map((line) => `T* ${inPdf(line)} Tj`),
    'ET',
  ].join('\n');
  const font = (name: string) =>
    `<< /Type /Font /Subtype /Type1 /BaseFont /${name} /Encoding /WinAnsiEncoding >>`;
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R /Lang (fr-FR) >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    '<< /Type /Page /Parent 2 0 R /MediaBox [0 0 595 842] /Contents 4 0 R /Resources << /Font << /Title 5 0 R /Text 6 0 R >> >> >>',
    `<< /Length ${text.length} >>\nstream\n${text}\nendstream`,
    font('Helvetica-Bold'),
    font('Helvetica'),
  ];

  let file = '%PDF-1.7\n';
  // The index of the file lists the position of each object.
  const places = objects.map((object, position) => {
    const place = file.length;
    file += `${position + 1} 0 obj\n${object}\nendobj\n`;
    return `${String(place).padStart(10, '0')} 00000 n \n`;
  });
  const size = objects.length + 1;
  const index = file.length;
  file += `xref\n0 ${size}\n0000000000 65535 f \n${places.join('')}`;
  file += `trailer\n<< /Size ${size} /Root 1 0 R >>\nstartxref\n${index}\n%%EOF\n`;
  return Uint8Array.from(file, (sign) => sign.charCodeAt(0));
};

/**
 * Encodes a text for the file. A bracket would end the text, and a character outside Latin-1 doesn't fit into
 * one byte.
 */
const inPdf = (text: string) =>
  `(${text.replaceAll(/[\\()]/g, '\\$&').replaceAll(/[^\u0020-\u00FF]/g, '?')})`;
