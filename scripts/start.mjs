// Installs what is missing, builds the web version and starts the sandbox bank that serves it. With
// --gallery, it serves the page of the design system instead of the application.
import { buildWeb, webBuilds } from './buildWeb.mjs';
import { checkNode, installPackages, runTool } from './tools.mjs';

checkNode();
await installPackages();
const settings = process.argv.slice(2);
const name = settings.includes('--gallery') ? 'gallery' : 'application';
await buildWeb(name);
const [folder] = webBuilds[name];
const { code } = await runTool('tsx', ['sandbox/server.ts', '--web', folder, ...settings], { show: true });
process.exit(code);
