import { serve } from '@hono/node-server';
import { serveStatic } from '@hono/node-server/serve-static';
import { Hono } from 'hono';

/** Serves a bundle made for the web on a free port, as long as this process has other work. `app` answers first. */
export function servePages(folder: string, app = new Hono()) {
  app.use(serveStatic({ root: folder }));
  // A path that names no file is the app's own.
  app.get('/:path{[^.]+}', serveStatic({ root: folder, path: 'index.html' }));

  return new Promise<string>((resolve) => {
    serve({ fetch: app.fetch, port: 0, hostname: '127.0.0.1' }, ({ port }) =>
      resolve(`http://localhost:${port}`),
    ).unref();
  });
}
