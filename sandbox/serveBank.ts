import type { Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { createAdaptorServer, type HttpBindings } from '@hono/node-server';
import { RESPONSE_ALREADY_SENT } from '@hono/node-server/utils/response';
import { createBank, type BankOptions } from './bank';
import { AT_ONCE, DROPPED } from './switches/Faults';
import { webBuild } from './web/webBuild';

type ServerOptions = BankOptions & {
  /** Any free port when absent. */
  port?: number;
  /** Where it listens: nobody else in the network may switch it or read its SMS. */
  address?: string;
  /** Folder of the web build to serve beside the bank. */
  web?: string;
};

/** "localhost" can mean another address, which an emulator does not reach. */
const THIS_MACHINE = '127.0.0.1';

/** Opens a bank over HTTP, from one origin with the application. */
export const serveBank = async ({
  port = 0,
  address = THIS_MACHINE,
  web,
  ...options
}: ServerOptions = {}) => {
  const bank = createBank(options);
  const readWebBuild = web === undefined ? undefined : webBuild(web);

  const server = createAdaptorServer({
    fetch: async (request, env) => {
      const response = (await readWebBuild?.(request)) ?? (await bank.fetch(request));
      const loss = response.headers.get(DROPPED);
      if (loss) {
        const { incoming, outgoing } = env as HttpBindings;
        if (loss === AT_ONCE || incoming.headers['sec-fetch-dest'] !== 'empty') {
          // A page of which a part came would open empty.
          incoming.socket.destroy();
          return RESPONSE_ALREADY_SENT;
        }
        // A browser sends a request again by itself when nothing at all came back.
        outgoing.writeHead(200, { 'Content-Length': 1 });
        outgoing.flushHeaders();
        incoming.socket.destroySoon();
        return RESPONSE_ALREADY_SENT;
      }
      return response;
    },
  });
  // A browser only repeats what it sent over a connection that it had used before, however long its customer typed.
  (server as Server).keepAliveTimeout = 60_000;
  await new Promise<void>((resolve, reject) => {
    server.once('error', reject);
    server.listen(port, address, resolve);
  });
  return {
    bank,
    url: `http://${address === THIS_MACHINE ? 'localhost' : address}:${(server.address() as AddressInfo).port}`,
    close: () =>
      new Promise((resolve) => {
        server.close(resolve);
        // Browsers keep idle connections, which would hold the server open.
        (server as Server).closeAllConnections();
      }),
  };
};
