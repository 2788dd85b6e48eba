// Finds links, files and names of code in the documentation that no longer exist in the repository.
import { execFileSync } from 'node:child_process';
import { existsSync, readFileSync, statSync } from 'node:fs';
import { basename, dirname, join } from 'node:path';
import { root } from './tools.mjs';

const LINK = /\]\(([^)\s]+)\)/g;
const CODE = /`([^`\n]+)`/g;
const FILE = /^[\w@/][\w.@/-]*\.(?:tsx?|m?js|json|md|mts)$/;
const FOLDER = /^(?:[\w.@-]+\/)+$/;
/**
 * Name with a capital inside. Other words in backticks aren't checked, because they can be commands, values
 * or examples.
 */
const NAME = /^(?:[a-z]+[A-Z]|[A-Z]+[a-z]+[A-Z])\w*$/;

/** Returns a line for everything that is missing, with the page that names it. */
export const findMissing = () => {
  const files = execFileSync('git', ['ls-files', '-co', '--exclude-standard', ':!modules'], {
    cwd: root,
    encoding: 'utf8',
  })
    .split('\n')
    .filter((file) => file && existsSync(join(root, file)));
  const fileNames = new Set(files.map((file) => basename(file)));
  const words = new Set(
    files
      .filter((file) => /\.(?:tsx?|m?js|mts)$/.test(file))
      .flatMap((file) => readFileSync(join(root, file), 'utf8').match(/[A-Za-z_]\w*/g) ?? []),
  );

  const isThere = (page, path) =>
    [join(root, dirname(page), path), join(root, path)].some((full) => existsSync(full));

  const hasHeading = (page, anchor) =>
    readFileSync(page, 'utf8')
      .split('\n')
      .some((line) => line.startsWith('#') && anchorOf(line) === anchor);

  const checkLink = (page, target) => {
    if (/^[a-z]+:/.test(target)) {
      return true;
    }
    const [path, anchor] = target.split('#');
    const full = path ? join(root, dirname(page), path) : join(root, page);
    return existsSync(full) && (!anchor || (statSync(full).isFile() && hasHeading(full, anchor)));
  };

  const checkCode = (page, text) => {
    if (FILE.test(text)) {
      return text.includes('/') ? isThere(page, text) : fileNames.has(text);
    }
    if (FOLDER.test(text)) {
      return isThere(page, text);
    }
    return !NAME.test(text) || words.has(text);
  };

  return files
    .filter((file) => file.endsWith('.md'))
    .flatMap((page) => {
      const text = readFileSync(join(root, page), 'utf8').replaceAll(/```[\s\S]*?```/g, '');
      const missing = (pattern, check) =>
        [...text.matchAll(pattern)].map(([, named]) => named).filter((named) => !check(page, named));
      return [...missing(LINK, checkLink), ...missing(CODE, checkCode)].map(
        (named) => `${page} names ${named}, which is not there`,
      );
    });
};

/** Returns the anchor that a site for repositories gives to a heading. */
const anchorOf = (heading) =>
  heading
    .replace(/^#+\s*/, '')
    .toLowerCase()
    .replaceAll(/[^\p{L}\p{N}\s-]/gu, '')
    .replaceAll(' ', '-');
