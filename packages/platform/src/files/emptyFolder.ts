import { files } from './files';

/**
 * Deletes the files in a folder whose names `isAskedFor` accepts. If one can't be deleted, the others still
 * are.
 */
export const emptyFolder = async (folder: string, isAskedFor = (_name: string) => true): Promise<void> => {
  try {
    const names = (await files.list(folder)).filter(isAskedFor);
    await Promise.all(names.map((name) => files.remove(`${folder}/${name}`).catch(() => {})));
  } catch {
    // The folder doesn't exist.
  }
};
