import { once } from 'node:events';
import { createServer } from 'node:net';

// Another program may hold a port for one of these alone; undefined stands for the whole network.
const HOSTS = ['localhost', '127.0.0.1', undefined];

/** The first port from this one on that no program holds. */
export async function freePort(from: number): Promise<number> {
  for (const host of HOSTS) {
    if (await isTaken(from, host)) return freePort(from + 1);
  }
  return from;
}

async function isTaken(port: number, host?: string) {
  const server = createServer().listen(port, host);
  try {
    await once(server, 'listening');
    return false;
  } catch (error) {
    return (error as NodeJS.ErrnoException).code === 'EADDRINUSE';
  } finally {
    server.close();
  }
}
