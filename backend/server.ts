import { once } from 'node:events';
import type { Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { createAdaptorServer } from '@hono/node-server';
import { createApp } from './app';

/** Starts a back end with a state of its own on the loopback address; port 0 takes a free one. */
export async function startBackend({ port }: { port: number }) {
  const server = createAdaptorServer({ fetch: createApp().fetch }) as Server;
  server.listen(port, '127.0.0.1');
  await once(server, 'listening');

  const address = server.address() as AddressInfo;
  return {
    port: address.port,
    url: `http://localhost:${address.port}`,
    async close() {
      const closed = once(server, 'close');
      server.close();
      server.closeAllConnections();
      await closed;
    },
  };
}
