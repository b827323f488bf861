type Request = {
  headers: Record<string, string>;
  body: string | FormData;
  /** In milliseconds, until the last word of the answer. Without it there is no limit. */
  longestWait?: number;
};

type Reply<Answer> = { isOk: boolean; status: number; answer: Partial<Answer> };

/**
 * Sends, and reads the whole answer. A connection can die without a word at any moment, and Android would wait for ever:
 * once the time is over it fails as a dropped one does.
 */
export async function post<Answer extends object>(
  address: string,
  { longestWait, ...request }: Request,
): Promise<Reply<Answer>> {
  const connection = new AbortController();
  const timer =
    longestWait === undefined ? undefined : setTimeout(() => connection.abort(), longestWait);
  try {
    const reply = await fetch(address, { method: 'POST', signal: connection.signal, ...request });
    return { isOk: reply.ok, status: reply.status, answer: parse(await reply.text()) };
  } catch (error) {
    throw connection.signal.aborted ? new TypeError('Network request failed') : error;
  } finally {
    clearTimeout(timer);
  }
}

function parse(text: string) {
  try {
    return JSON.parse(text) ?? {};
  } catch {
    // A proxy's error page, for example: the status says enough.
    return {};
  }
}
