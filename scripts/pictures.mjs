// Takes the pictures at the top of the README, from the application with the sandbox bank.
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
