// Installs what is missing, builds the web version and opens the sandbox bank that serves it.
import { buildWeb } from './buildWeb.mjs';
import { checkNode, installPackages, runTool } from './tools.mjs';

checkNode();
await installPackages();
await buildWeb();
const { code } = await runTool('tsx', ['sandbox/server.ts', '--web', 'dist/web', ...process.argv.slice(2)], {
  show: true,
});
process.exit(code);
