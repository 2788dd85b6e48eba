/** Finds a header by its name in small letters. Servers write the names in different ways. */
const readHeader = (headers: Record<string, string>, name: string): string | undefined =>
  Object.entries(headers).find(([written]) => written.toLowerCase() === name)?.[1];

/** Returns the type without its character set: Android finds no application for "application/pdf;charset=UTF-8". */
export const getMimeFromHeaders = (headers: Record<string, string>): string | undefined =>
  readHeader(headers, 'content-type')?.split(';')[0].trim() || undefined;

/**
 * Returns the file name that a server suggests, or undefined. Without the folders in it, which could lead to
 * another place on the phone.
 */
export const getFilenameFromHeaders = (headers: Record<string, string>): string | undefined => {
  const written = /"([^"]*)"/.exec(readHeader(headers, 'content-disposition') ?? '')?.[1] ?? '';
  const name = written.split(/[\\/]/).at(-1)?.replace('?', '_');
  return name && !/^\.+$/.test(name) ? name : undefined;
};
