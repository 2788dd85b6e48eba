import { execFileSync } from 'node:child_process';
import { accessSync, constants, existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { run, runTool } from './tools.mjs';

/**
 * Names of the browser's program, in order of preference. The first one draws no window and needs half the
 * work.
 */
const NAMES = [
  'chromium-headless-shell',
  'chromium',
  'chromium-browser',
  'google-chrome',
  'google-chrome-stable',
  'chrome',
];

const isProgram = (path) => {
  try {
    accessSync(path, constants.X_OK);
    return true;
  } catch {
    return false;
  }
};

/** Returns the browser that CHROMIUM_PATH names, or the first one on the PATH. */
export const findBrowser = () => {
  const { CHROMIUM_PATH, PATH = '' } = process.env;
  if (CHROMIUM_PATH) {
    return CHROMIUM_PATH;
  }
  const folders = PATH.split(delimiter).filter(Boolean);
  return NAMES.flatMap((name) => folders.map((folder) => join(folder, name))).find(isProgram);
};

const hasDebianPackages = () => {
  try {
    execFileSync('apt-get', ['--version'], { stdio: 'ignore' });
    return true;
  } catch {
    return false;
  }
};

/**
 * Returns a browser, and installs one if there is none. Undefined means the browser that Playwright has
 * installed for itself.
 */
export const ensureBrowser = async () => {
  const found = findBrowser();
  if (found) {
    return found;
  }
  console.log('Installation de Chromium…');
  if (process.getuid?.() === 0 && hasDebianPackages()) {
    await run('apt-get', ['update'], { env: { DEBIAN_FRONTEND: 'noninteractive' } });
    for (const name of ['chromium-headless-shell', 'chromium']) {
      await run('apt-get', ['install', '-y', '--no-install-recommends', name], {
        env: { DEBIAN_FRONTEND: 'noninteractive' },
      });
      const installed = findBrowser();
      if (installed && existsSync(installed)) {
        return installed;
      }
    }
  }
  const { code, output } = await runTool('playwright', ['install', 'chromium']);
  if (code !== 0) {
    throw new Error(`Aucun navigateur : indiquez-en un dans CHROMIUM_PATH.\n${output}`);
  }
  return undefined;
};
