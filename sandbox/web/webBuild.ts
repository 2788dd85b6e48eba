import { readFile, stat } from 'node:fs/promises';
import { join, normalize } from 'node:path';
import { promisify } from 'node:util';
import { gzip } from 'node:zlib';
import { getMimeType } from 'hono/utils/mime';
import { isBankPage } from '../pages/isBankPage';

type WebFile = { type: string; content: Buffer; compressed?: Buffer; writtenAt: number };

const COMPRESSIBLE = /^(text\/|application\/(javascript|json|wasm)|image\/svg|font\/(ttf|otf))/;
/**
 * Names with a hash of the content. Such a file never changes, so browsers don't have to request it again.
 */
const HASHED_NAME = /[.-][0-9a-f]{32}\./;

/**
 * Files that were already read. All servers of this program share them, because compressing a build takes a
 * while.
 */
const files = new Map<string, WebFile>();

/**
 * Returns a function that answers requests with the files of a web build. Every place in the application gets
 * the same page. The answer is undefined if the bank itself must answer.
 */
export const webBuild = (folder: string) => {
  const read = (path: string) => readWebFile(join(folder, normalize(path)));

  return async (request: Request): Promise<Response | undefined> => {
    const path = decoded(new URL(request.url).pathname);
    const isPage = request.headers.get('Sec-Fetch-Dest') !== 'iframe' && !isBankPage(path);
    const file =
      request.method === 'GET'
        ? ((await read(path)) ?? (isPage ? await read('/index.html') : undefined))
        : undefined;
    return file && toResponse(file, request, HASHED_NAME.test(path));
  };
};

const readWebFile = async (file: string): Promise<WebFile | undefined> => {
  const found = await stat(file).catch(() => undefined);
  if (!found?.isFile()) {
    return undefined;
  }
  const known = files.get(file);
  if (known?.writtenAt === found.mtimeMs) {
    return known;
  }
  const content = await readFile(file);
  const type = getMimeType(file) ?? 'application/octet-stream';
  const compressed = COMPRESSIBLE.test(type) ? await promisify(gzip)(content) : undefined;
  const fresh = { type, content, compressed, writtenAt: found.mtimeMs };
  files.set(file, fresh);
  return fresh;
};

const decoded = (path: string) => {
  try {
    return decodeURIComponent(path);
  } catch {
    return path;
  }
};

const toResponse = (
  { type, content, compressed, writtenAt }: WebFile,
  request: Request,
  isHashed: boolean,
) => {
  const tag = `"${writtenAt}"`;
  const headers = new Headers({
    'Content-Type': type,
    'Cache-Control': isHashed ? 'public, max-age=31536000, immutable' : 'no-cache',
    ETag: tag,
    Vary: 'Accept-Encoding',
  });
  if (request.headers.get('If-None-Match') === tag) {
    return new Response(null, { status: 304, headers });
  }
  const accepted = request.headers.get('Accept-Encoding') ?? '';
  if (compressed && accepted.includes('gzip')) {
    headers.set('Content-Encoding', 'gzip');
    return new Response(new Uint8Array(compressed), { headers });
  }
  return new Response(new Uint8Array(content), { headers });
};
