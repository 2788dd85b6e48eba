export type FileDownload = { url: string; headers: Record<string, string>; path: string };

/** Files on the device, by whole paths. */
export type Files = {
  /** Emptied by the system when it needs room. */
  readonly cacheFolder: string;
  /** Where Android keeps what customers download. */
  readonly downloadFolder: string;
  /** Where Android's web view puts the photos that are taken for a page; nothing elsewhere. */
  readonly pagePhotoFolder?: string;
  /** Sends the customer's cookies. The file holds whatever the server answered, a refusal too. */
  download: (download: FileDownload) => Promise<{ status: number; headers: Record<string, string> }>;
  readBase64: (path: string) => Promise<string>;
  write: (path: string, data: string, encoding: 'base64' | 'utf8') => Promise<void>;
  copy: (path: string, newPath: string) => Promise<void>;
  exists: (path: string) => Promise<boolean>;
  remove: (path: string) => Promise<void>;
  /** Names of what lies in a folder. */
  list: (folder: string) => Promise<string[]>;
  /** Shows a PDF in the system's viewer. */
  openPdf: (path: string) => Promise<void>;
  /** Names the file among the phone's downloads, with a notification; Android only. */
  addToDownloads: (file: { path: string; name: string; mimeType: string }) => Promise<void>;
};
