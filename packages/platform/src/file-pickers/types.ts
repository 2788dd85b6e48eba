export type PickedImage = { base64?: string; mimeType?: string };
export type PickedDocument = { uri: string; mimeType?: string };

/** Each gives nothing when the customer changes their mind. */
export type FilePickers = {
  pickPhoto: () => Promise<PickedImage | undefined>;
  takePhoto: () => Promise<PickedImage | undefined>;
  /** Offers documents of these MIME types. */
  pickDocument: (mimeTypes: readonly string[]) => Promise<PickedDocument | undefined>;
  /** Deletes what the pickers have copied for us. The customer's own photos and documents stay. */
  clearCopies: () => Promise<void>;
};
