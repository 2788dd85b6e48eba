import { filePickers, files, permissions, showSystemAlert, type PermissionKind } from '@zq/platform';

export type PickedFile = {
  fileBase64: string;
  /** Missing for documents whose type the phone doesn't know. */
  mimeType?: string;
  /** True for a photo that was just taken, but not for one from the library. */
  isPriseDeVue?: boolean;
};

/**
 * Lets the customer choose a picture. Like the other two sources, returns undefined if they cancel or refuse
 * the permission.
 */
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

/**
 * Asks for a permission, unless the customer has already decided. After a refusal, offers to open the phone's
 * settings, because only they can change it.
 */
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

/**
 * Returns a "file://" address as a path: "file:///a%20b" becomes "/a b". Other addresses stay as they are.
 */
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
