import { createServer } from 'node:net';

const canListen = (port, host) =>
  new Promise((resolve) => {
    const probe = createServer();
    probe.once('error', () => resolve(false));
    probe.listen(port, host, () => probe.close(() => resolve(true)));
  });

/** The first port from the wanted one on that nobody uses, neither here alone nor for all networks. */
export async function freePort(wanted) {
  for (let port = wanted; port < wanted + 100; port += 1) {
    if ((await canListen(port)) && (await canListen(port, '127.0.0.1'))) return port;
  }
  throw new Error(`No free port between ${wanted} and ${wanted + 99}`);
}

/** Waits until an address answers, whatever it answers. */
export async function untilAnswering(address, { seconds = 120 } = {}) {
  const end = Date.now() + seconds * 1000;
  while (Date.now() < end) {
    try {
      return await fetch(address);
    } catch {
      await new Promise((resolve) => setTimeout(resolve, 50));
    }
  }
  throw new Error(`${address} did not answer within ${seconds} seconds`);
}
