import { pathToFileURL } from 'node:url';
import { exportBundle } from './tools.mjs';

/** Writes the static build to dist/web. */
export const buildWeb = async () => {
  console.log('Construction de la version web…');
  const { code, output } = await exportBundle('web', 'dist/web');
  if (code !== 0) {
    console.error(output);
    process.exit(code);
  }
};

if (import.meta.url === pathToFileURL(process.argv[1]).href) {
  await buildWeb();
}
