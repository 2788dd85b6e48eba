// Builds the application and the pages that it is compared with, then prints the table.
import { ensureBrowser } from './browser.mjs';
import { buildWeb } from './buildWeb.mjs';
import { checkNode, exportBundle, installPackages, runTool } from './tools.mjs';

checkNode();
await installPackages();
await buildWeb();
for (const page of ['blank', 'yardsticks']) {
  const { code, output } = await exportBundle('web', `dist/bench/${page}`, {
    env: { BUILT_PAGE: page },
  });
  if (code !== 0) {
    console.error(output);
    process.exit(code);
  }
}
const browser = await ensureBrowser();
const { code } = await runTool('tsx', ['bench/run.ts'], {
  show: true,
  env: browser ? { CHROMIUM_PATH: browser } : {},
});
process.exit(code);
