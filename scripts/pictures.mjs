// Takes the pictures with which the README begins, from the application in front of the sandbox bank.
import { ensureBrowser } from './browser.mjs';
import { buildWeb } from './buildWeb.mjs';
import { checkNode, installPackages, runTool } from './tools.mjs';

checkNode();
await installPackages();
await buildWeb();
const browser = await ensureBrowser();
const { code } = await runTool('tsx', ['e2e/pictures.ts'], {
  show: true,
  env: browser ? { CHROMIUM_PATH: browser } : {},
});
process.exit(code);
