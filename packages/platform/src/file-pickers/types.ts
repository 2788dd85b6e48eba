export type PickedImage = { base64?: string; mimeType?: string };
export type PickedDocument = { uri: string; mimeType?: string };

/** Each picker resolves to undefined if the customer cancels. */
export type FilePickers = {
  pickPhoto: () => Promise<PickedImage | undefined>;
  takePhoto: () => Promise<PickedImage | undefined>;
  /** Offers only documents of these MIME types. */
  pickDocument: (mimeTypes: readonly string[]) => Promise<PickedDocument | undefined>;
  /** Deletes the copies that the pickers made for us. The customer's own photos and documents stay. */
  clearCopies: () => Promise<void>;
};
