/** While the network is away, the oldest records give way. */
const LONGEST_QUEUE = 200;
const RETRY_AFTER = 15_000;

/** Browsers finish a small request even when the page closes. */
const LARGEST_PARTING_MESSAGE = 60_000;

type Deliver = (address: string, records: object[]) => Promise<unknown>;

const deliverTogether: Deliver = (address, records) =>
  post(address, JSON.stringify(records), 'application/json');

/**
 * Delivers records to a service in their order, together when they come quickly. What can't be delivered
 * waits for the network, for as long as the app runs.
 */
export class Sink {
  private readonly address: string;
  private readonly hear: (answer: unknown) => void;
  private readonly deliverTo: Deliver;
  private waiting: object[] = [];
  private delivery: Promise<void> | undefined;
  private retry: ReturnType<typeof setTimeout> | undefined;

  constructor(
    address: string,
    hear: (answer: unknown) => void = () => {},
    deliverTo = deliverTogether,
  ) {
    this.address = address;
    this.hear = hear;
    this.deliverTo = deliverTo;
  }

  send(record: object): void {
    this.waiting = [...this.waiting, record].slice(-LONGEST_QUEUE);
    this.start();
  }

  /** Waits until everything has been delivered, or has failed once. */
  async flush(): Promise<void> {
    await this.delivery;
  }

  /** Drops what has not been delivered. */
  forget(): void {
    this.waiting = [];
  }

  private start(): void {
    clearTimeout(this.retry);
    this.delivery ??= this.deliver().finally(() => {
      this.delivery = undefined;
    });
  }

  private async deliver(): Promise<void> {
    while (this.waiting.length > 0) {
      const records = this.waiting;
      try {
        const answer = await this.deliverTo(this.address, records);
        this.waiting = this.waiting.filter((record) => !records.includes(record));
        this.hear(answer);
      } catch {
        this.retry = setTimeout(() => this.start(), RETRY_AFTER);
        return;
      }
    }
  }
}

/** A refusal is an answer too: sending the same again wouldn't help. */
export async function post(address: string, body: string, contentType: string): Promise<unknown> {
  const answer = await fetch(address, {
    method: 'POST',
    headers: { 'content-type': contentType },
    body,
    keepalive: body.length < LARGEST_PARTING_MESSAGE,
  });
  if (answer.status >= 500) throw new Error(`The service answered ${answer.status}`);
  return answer.ok ? answer.json() : undefined;
}
