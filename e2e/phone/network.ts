import { Buffer } from 'node:buffer';
import { type IncomingHttpHeaders, request } from 'node:http';

export type Answer = { status: number; headers: IncomingHttpHeaders; body: Buffer };

type Request = { method?: string; headers?: Record<string, string>; body?: Uint8Array | string };

const unanswered = new Set<Promise<Answer>>();

export const isWaitingForAnswer = () => unanswered.size > 0;

/** One request, without following where the answer leads. */
export async function ask(address: string, { body, ...options }: Request = {}): Promise<Answer> {
  const answer = new Promise<Answer>((resolve, reject) => {
    // A connection that was kept may be closed just as it is used again: phones get over that, Node doesn't.
    request(address, { ...options, agent: false }, (received) => {
      const { statusCode: status = 0, headers } = received;
      received
        .toArray()
        .then((parts) => resolve({ status, headers, body: Buffer.concat(parts) }), reject);
    })
      .on('error', reject)
      .end(body);
  });
  unanswered.add(answer);
  return answer.finally(() => unanswered.delete(answer));
}
