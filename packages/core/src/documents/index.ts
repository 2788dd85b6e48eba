export { documentHeaders } from './documentHeaders';
export { getFilenameFromHeaders, getMimeFromHeaders } from './headers';
export { isDownloaded } from './isDownloaded';
export {
  PDF_DIR,
  clearOldPdfFiles,
  fetchAndOpenPdfFile,
  isPdfFile,
  saveAndOpenPdfFile,
  tryUnlinkFile,
} from './pdfFiles';
