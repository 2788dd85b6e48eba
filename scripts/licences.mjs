// Writes the licences of all that a release contains to `dist/licences.txt`: those of the fonts and libraries in
// its source maps, and those of the libraries with native code.
import { existsSync, readFileSync, readdirSync, writeFileSync } from 'node:fs';
import { join, relative } from 'node:path';
import { root, run } from './tools.mjs';

const readSources = (map) => JSON.parse(readFileSync(join(root, 'dist', map), 'utf8')).sources;

const findNativePackages = async () => {
  const { output } = await run('npm', ['ls', '--omit=dev', '--all', '--parseable']);
  return output
    .split('\n')
    .filter((folder) => ['android', 'ios'].some((platform) => existsSync(join(folder, platform))))
    .map((folder) => relative(root, folder));
};

/** Matches the folder of the package that a file belongs to. It can lie inside another package. */
const PACKAGE = /node_modules\/(?:.*\/node_modules\/)?(?:@[^/]+\/)?[^/]+/;

const readLicence = (folder) => {
  const { name, version, license } = JSON.parse(readFileSync(join(root, folder, 'package.json'), 'utf8'));
  const texts = readdirSync(join(root, folder))
    .filter((file) => /^(?:licen[cs]e|notice|copying)/i.test(file))
    .map((file) => readFileSync(join(root, folder, file), 'utf8').trim());
  return { title: `${name} ${version} (${license})`, texts };
};

const paths = [
  ...readSources('index.android.bundle.map'),
  ...readSources('main.jsbundle.map'),
  ...(await findNativePackages()),
];
const packages = new Set(paths.flatMap((path) => PACKAGE.exec(path)?.[0] ?? []));
const licences = [...packages].toSorted().map(readLicence);
const entries = licences.map(({ title, texts }) => [title, ...texts].join('\n\n'));
writeFileSync(join(root, 'dist', 'licences.txt'), `${entries.join(`\n\n${'-'.repeat(80)}\n\n`)}\n`);

console.log(`dist/licences.txt has ${licences.length} licences. These packages bring no text:`);
for (const { title } of licences.filter(({ texts }) => texts.length === 0)) {
  console.log(title);
}
