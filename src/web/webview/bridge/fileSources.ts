import { filePickers, files, permissions, showSystemAlert, type PermissionKind } from '@zq/platform';

export type PickedFile = {
  fileBase64: string;
  /** Phones don't know that of every document. */
  mimeType?: string;
  /** Just taken, and not found among older photos. */
  isPriseDeVue?: boolean;
};

/** Each source gives nothing when the customer changes their mind or keeps it closed to us. */
export const openImageLibrary = async (): Promise<PickedFile | undefined> => {
  if (!(await isOpen('photos', "d'accéder à votre galerie d'images"))) {
    return undefined;
  }
  const image = await filePickers.pickPhoto().catch(failAs('launchImageLibrary'));
  return image && { fileBase64: image.base64 || fail('invalid image picked'), mimeType: image.mimeType };
};

export const openCamera = async (): Promise<PickedFile | undefined> => {
  if (!(await isOpen('camera', "d'accéder à votre caméra"))) {
    return undefined;
  }
  const photo = await filePickers.takePhoto().catch(failAs('launchCamera'));
  return (
    photo && {
      fileBase64: photo.base64 || fail('invalid image taken'),
      mimeType: photo.mimeType,
      isPriseDeVue: true,
    }
  );
};

export const openDocument = async (): Promise<PickedFile | undefined> => {
  if (!(await isOpen('storageRead', "d'accéder à vos documents"))) {
    return undefined;
  }
  const document = await filePickers.pickDocument(DOCUMENT_TYPES);
  if (!document) {
    return undefined;
  }
  const path = normalizeUri(document.uri);
  const fileBase64 = (await files.readBase64(path)) || fail(`document "${path}" cannot be read`);
  return { fileBase64, mimeType: document.mimeType };
};

const isOpen = async (permission: PermissionKind, purpose: string): Promise<boolean> =>
  ['granted', 'limited'].includes(
    await checkPermission(
      permission,
      `Vous avez refusé la permission permettant ${purpose}. Voulez-vous ouvrir les paramètres de l'application pour changer ce réglage ?`,
    ),
  );

/** Asks for a permission that is still open; a refused one can only be changed in the phone's settings. */
export const checkPermission = async (permission: PermissionKind, refusalMessage: string) => {
  const known = await permissions.check(permission);
  const status = known === 'denied' ? await permissions.request(permission) : known;
  if (status !== 'granted' && status !== 'limited') {
    const answer = await showSystemAlert({
      title: 'Permissions',
      message: refusalMessage,
      buttons: [{ text: 'Annuler', isCancel: true }, { text: 'OK' }],
    });
    if (answer === 'OK') {
      await permissions.openSettings();
    }
  }
  return status;
};

/** "file:///a%20b" is the path "/a b"; other addresses stay as they are. */
export const normalizeUri = (uri: string): string => {
  if (!uri.startsWith('file://')) {
    return uri;
  }
  const path = uri.slice('file://'.length);
  try {
    return decodeURIComponent(path);
  } catch {
    return path;
  }
};

const fail = (message: string): never => {
  throw new Error(message);
};

const failAs =
  (step: string) =>
  ({ code, message }: { code?: string; message?: string }): never =>
    fail(`${step} error: code=${code ?? ''}, message=${message ?? ''}`);

const OFFICE = 'application/vnd.openxmlformats-officedocument';
const DOCUMENT_TYPES = [
  'text/plain',
  'application/pdf',
  'application/msword',
  `${OFFICE}.wordprocessingml.document`,
  'application/vnd.ms-excel',
  `${OFFICE}.spreadsheetml.sheet`,
  'application/vnd.ms-powerpoint',
  `${OFFICE}.presentationml.presentation`,
  'text/csv',
  'application/zip',
];
