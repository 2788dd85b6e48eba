import { spawn } from 'node:child_process';
import { existsSync, statSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { splitSharedCode } from './splitSharedCode.mjs';

export const root = join(dirname(fileURLToPath(import.meta.url)), '..');

/** Settings that keep the build from asking for an account, sending statistics or asking questions. */
const quiet = { EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', CI: '1', FORCE_COLOR: '0' };

/** Runs a command in the project, and returns its exit code and its output. */
export const run = (command, args, { show = false, env = {}, cwd = root } = {}) =>
  new Promise((resolve) => {
    const child = spawn(command, args, {
      cwd,
      env: { ...process.env, ...quiet, ...env },
      stdio: show ? 'inherit' : ['ignore', 'pipe', 'pipe'],
    });
    let output = '';
    const keep = (text) => {
      output += text;
    };
    child.stdout?.on('data', keep);
    child.stderr?.on('data', keep);
    child.on('error', (error) => resolve({ code: 1, output: `${output}${error.message}\n` }));
    child.on('close', (code) => resolve({ code: code ?? 1, output }));
  });

/** Runs a program of an installed package. */
export const runTool = (name, args, options) => run(join(root, 'node_modules', '.bin', name), args, options);

export const exportBundle = async (platform, directory, options) => {
  const result = await runTool(
    'expo',
    ['export', '--platform', platform, '--output-dir', directory],
    options,
  );
  if (platform === 'web' && result.code === 0) {
    splitSharedCode(join(root, directory));
  }
  return result;
};

const installedAt = (path) => (existsSync(path) ? statSync(path).mtimeMs : 0);

/** Installs the packages if there are none, or if the list of packages has changed since. */
export const installPackages = async () => {
  const installed = installedAt(join(root, 'node_modules', '.package-lock.json'));
  if (installed >= installedAt(join(root, 'package-lock.json')) && installed > 0) {
    return;
  }
  console.log('Installation des paquets…');
  const { code } = await run('npm', ['ci', '--no-audit', '--no-fund'], { show: true });
  if (code !== 0) {
    process.exit(code);
  }
};

export const checkNode = () => {
  const [major, minor] = process.versions.node.split('.').map(Number);
  if (major < 20 || (major === 20 && minor < 19)) {
    console.error(`Node 20.19 ou plus récent est nécessaire (ici ${process.versions.node}).`);
    process.exit(1);
  }
};
