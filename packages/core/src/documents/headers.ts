/** Servers write the names of their headers as they like. */
const readHeader = (headers: Record<string, string>, name: string): string | undefined =>
  Object.entries(headers).find(([written]) => written.toLowerCase() === name)?.[1];

export const getMimeFromHeaders = (headers: Record<string, string>): string | undefined =>
  readHeader(headers, 'content-type') || undefined;

/** The name that a server gives a document, without the folders that it may try to lead to. */
export const getFilenameFromHeaders = (headers: Record<string, string>): string | undefined => {
  const written = /"([^"]*)"/.exec(readHeader(headers, 'content-disposition') ?? '')?.[1] ?? '';
  const name = written.split(/[\\/]/).at(-1)?.replace('?', '_');
  return name && !/^\.+$/.test(name) ? name : undefined;
};
