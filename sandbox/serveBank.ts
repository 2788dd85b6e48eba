import type { Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { createAdaptorServer, type HttpBindings } from '@hono/node-server';
import { RESPONSE_ALREADY_SENT } from '@hono/node-server/utils/response';
import { createBank, type BankOptions } from './bank';
import { AT_ONCE, DROPPED } from './switches/Faults';
import { webBuild } from './web/webBuild';

type ServerOptions = BankOptions & {
  /** Port of the server. Without one, it takes any free port. */
  port?: number;
  /**
   * Address on which the server listens. By default, only this machine reaches it, because nobody else in the
   * network may use the switches or read the SMS.
   */
  address?: string;
  /** Folder of the web build to serve beside the bank. */
  web?: string;
};

/** "localhost" can mean another address, which an emulator doesn't reach. */
const THIS_MACHINE = '127.0.0.1';

/** Opens a bank over HTTP. The web build, if there is one, has the same address. */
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
          // A browser would show a part of a page as an empty page, so nothing is sent at all.
          incoming.socket.destroy();
          return RESPONSE_ALREADY_SENT;
        }
        // Sends the beginning of an answer. If nothing at all came back, a browser would send the
        // request again by itself.
        outgoing.writeHead(200, { 'Content-Length': 1 });
        outgoing.flushHeaders();
        incoming.socket.destroySoon();
        return RESPONSE_ALREADY_SENT;
      }
      return response;
    },
  });
  // A browser repeats a request only if its connection was used before. So connections must outlast the time
  // in which a customer types.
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
