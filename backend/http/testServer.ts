import type { Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { closeDatabase, openDatabase } from '../database.ts';

/** Runs while the tests of a file do, with a world of its own. The origin is known once they have begun. */
export function runForTests(server: Server) {
  const running = { origin: '' };
  beforeAll(async () => {
    openDatabase();
    await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
    running.origin = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
  });
  afterAll(async () => {
    server.closeAllConnections();
    await new Promise((resolve) => server.close(resolve));
    closeDatabase();
  });
  return running;
}
