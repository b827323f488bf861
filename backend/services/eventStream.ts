import type { ServerResponse } from 'node:http';
import type { HttpAnswer } from '../http/router.ts';

/** Keeps proxies and browsers from taking a quiet connection for a dead one. */
const HEARTBEAT = 20_000;

/** Readers that are told of things as they happen (server-sent events). */
export class EventStream {
  private readonly readers = new Set<ServerResponse>();

  /** A new reader, who first gets what there is at that moment: whatever comes later is sent. */
  open(getFirst?: () => object, onClose?: () => void): HttpAnswer {
    return {
      headers: { 'content-type': 'text/event-stream; charset=utf-8', 'cache-control': 'no-store' },
      stream: (response) => {
        this.readers.add(response);
        response.write(getFirst ? pack(getFirst()) : ': connected\n\n');
        const heartbeat = setInterval(() => response.write(': still here\n\n'), HEARTBEAT);
        response.on('close', () => {
          clearInterval(heartbeat);
          this.readers.delete(response);
          onClose?.();
        });
      },
    };
  }

  send(data: object): void {
    for (const reader of this.readers) reader.write(pack(data));
  }

  get size(): number {
    return this.readers.size;
  }
}

/** JSON escapes line breaks, so one line always holds all. */
const pack = (data: object) => `data: ${JSON.stringify(data)}\n\n`;
