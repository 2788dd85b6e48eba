import { files } from './files';

/** A folder that was never made is empty, and a file that can't be deleted keeps no other one. */
export const emptyFolder = async (folder: string): Promise<void> => {
  const names = await files.list(folder).catch(() => []);
  await Promise.all(names.map((name) => files.remove(`${folder}/${name}`).catch(() => {})));
};
