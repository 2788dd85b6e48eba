import { files } from './files';

/** Deletes the files whose names are asked for. One that can't be deleted keeps no other one. */
export const emptyFolder = async (folder: string, isAskedFor = (_name: string) => true): Promise<void> => {
  try {
    const names = (await files.list(folder)).filter(isAskedFor);
    await Promise.all(names.map((name) => files.remove(`${folder}/${name}`).catch(() => {})));
  } catch {
    // A folder that was never made is empty.
  }
};
