import { Buffer } from 'node:buffer';
import { type IncomingHttpHeaders, request } from 'node:http';

export type Answer = { status: number; headers: IncomingHttpHeaders; body: Buffer };

type Request = { method?: string; headers?: Record<string, string>; body?: Uint8Array | string };

/** One request, without following where the answer leads. */
export const ask = (address: string, { body, ...options }: Request = {}): Promise<Answer> =>
  new Promise((resolve, reject) => {
    request(address, options, (answer) => {
      const { statusCode: status = 0, headers } = answer;
      answer
        .toArray()
        .then((parts) => resolve({ status, headers, body: Buffer.concat(parts) }), reject);
    })
      .on('error', reject)
      .end(body);
  });
