export type FileDownload = {
  url: string;
  headers: Record<string, string>;
  path: string;
  /** Aborts when the session ends, which cancels the download. */
  signal: AbortSignal;
};

/** Files on the device, by their full paths. */
export type Files = {
  /** Folder that the system empties if it needs room. */
  readonly cacheFolder: string;
  /** Folder in which Android's web view puts photos that are taken for a page. Undefined on other systems. */
  readonly pagePhotoFolder?: string;
  /**
   * Downloads a file with the customer's cookies. The file contains whatever the server answered, even a
   * refusal.
   */
  download: (download: FileDownload) => Promise<{ status: number; headers: Record<string, string> }>;
  readBase64: (path: string) => Promise<string>;
  write: (path: string, data: string, encoding: 'base64' | 'utf8') => Promise<void>;
  exists: (path: string) => Promise<boolean>;
  remove: (path: string) => Promise<void>;
  /** Returns the names of the files in a folder. */
  list: (folder: string) => Promise<string[]>;
  /** Shows a PDF in the system's viewer. */
  openPdf: (path: string) => Promise<void>;
  /** Copies a file to the phone's downloads, with a notification that opens it. Only for Android. */
  addToDownloads: (file: { path: string; name: string; mimeType: string }) => Promise<void>;
};
