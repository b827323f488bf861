import { enableCompileCache, flushCompileCache } from 'node:module';
import type { AddressInfo } from 'node:net';

/** The local back end: for development and tests only, so nobody but this machine can reach it. */
const HOST = '127.0.0.1';

// Has to be on before the rest is loaded; it halves the time until the first request can come.
enableCompileCache('.local/compiled');
const { clearDatabase, openDatabase } = await import('./database.ts');
const { createBackend } = await import('./server.ts');
const { forgetDeleted } = await import('./world/forget.ts');

const server = createBackend();
let port = Number(process.env.YELTO_PORT ?? 4000);

server.on('error', (error: NodeJS.ErrnoException) => {
  if (error.code !== 'EADDRINUSE') throw error;
  port += 1;
  server.listen(port, HOST);
});
server.once('listening', () => {
  ({ port } = server.address() as AddressInfo);
  // Runs side by side have a port each, and so a world each.
  openDatabase(process.env.YELTO_DATA ?? `.local/data-${port}`);
  if (process.argv.includes('--fresh')) clearDatabase();
  forgetDeleted();
  console.log(`Local back end: http://${HOST}:${port} (this machine only)`);
  flushCompileCache();
});
server.listen(port, HOST);
