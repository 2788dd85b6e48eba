// Starts the sandbox bank, and the application with fast refresh in front of it.
import { spawn } from 'node:child_process';
import { join } from 'node:path';
import { checkNode, installPackages, root } from './tools.mjs';

checkNode();
await installPackages();

const BANK_PORT = process.env.BANK_PORT ?? '4001';
const PORT = process.env.PORT ?? '8081';

const start = (tool, args, env) =>
  spawn(join(root, 'node_modules', '.bin', tool), args, {
    cwd: root,
    stdio: 'inherit',
    env: { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', BROWSER: 'none', ...env },
  });

// The application's server passes on the requests for the bank, so only that server opens to the network.
const bank = start('tsx', ['watch', 'sandbox/server.ts', '--port', BANK_PORT], { BANK_ADDRESS: undefined });
const reach = process.env.BANK_ADDRESS ? '--lan' : '--localhost';
const application = start('expo', ['start', '--web', reach, '--port', PORT], {
  BANK_URL: `http://127.0.0.1:${BANK_PORT}`,
});

const stop = () => {
  bank.kill();
  application.kill();
};
process.on('SIGINT', stop);
process.on('SIGTERM', stop);
application.on('close', (code) => {
  bank.kill();
  process.exit(code ?? 0);
});
