import { enableCompileCache, flushCompileCache } from 'node:module';
import type { AddressInfo } from 'node:net';

/** The local back end: for development and tests only, so nobody but this machine can reach it. */
const HOST = '127.0.0.1';

// Has to be on before the rest is loaded; it halves the time until the first request can come.
enableCompileCache('.local/compiled');
const { openDatabase } = await import('./database.ts');
const { createBackend } = await import('./server.ts');

openDatabase(process.env.YELTO_DATA ?? '.local/data');
const server = createBackend();
server.listen(Number(process.env.YELTO_PORT ?? 4000), HOST, () => {
  const { port } = server.address() as AddressInfo;
  console.log(`Local back end: http://${HOST}:${port} (this machine only)`);
  flushCompileCache();
});
