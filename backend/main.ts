import type { AddressInfo } from 'node:net';
import { openDatabase } from './database.ts';
import { createBackend } from './server.ts';

/** The local back end: for development and tests only, so nobody but this machine can reach it. */
const HOST = '127.0.0.1';

openDatabase(process.env.YELTO_DATA ?? '.local/data');
const server = createBackend();
server.listen(Number(process.env.YELTO_PORT ?? 4000), HOST, () => {
  const { port } = server.address() as AddressInfo;
  console.log(`Local back end: http://${HOST}:${port} (this machine only)`);
});
