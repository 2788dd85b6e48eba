import { pathToFileURL } from 'node:url';
import { checkNode, exportBundle, installPackages } from './tools.mjs';

/** Web builds by name, each with its folder and its settings. */
export const webBuilds = {
  application: ['dist/web'],
  /** All components of the design system, to look at and to check for accessibility. */
  gallery: ['dist/gallery', { env: { BUILT_PAGE: 'gallery' } }],
};

export const buildWeb = async (name = 'application') => {
  console.log('Construction de la version web…');
  const { code, output } = await exportBundle('web', ...webBuilds[name]);
  if (code !== 0) {
    console.error(output);
    process.exit(code);
  }
};

if (import.meta.url === pathToFileURL(process.argv[1]).href) {
  const name = process.argv[2];
  checkNode();
  await installPackages();
  await buildWeb(name);
  if (name === 'gallery') {
    console.log('« npm run gallery » ouvre la galerie, à http://localhost:4000 si ce port est libre.');
  }
}
