import { fetch } from 'expo/fetch';

const RECONNECT_AFTER = 5000;

/** Hears what a server tells as it happens, for as long as the connection can be had. Returns how to stop. */
export function followServerEvents(url: string, tell: (data: string) => void): () => void {
  const stopper = new AbortController();
  void keepListening(url, tell, stopper.signal);
  return () => stopper.abort();
}

async function keepListening(url: string, tell: (data: string) => void, signal: AbortSignal) {
  while (!signal.aborted) {
    try {
      await listen(url, tell, signal);
    } catch {
      // Lost or refused: the next try may do better.
    }
    await new Promise((resolve) => setTimeout(resolve, RECONNECT_AFTER));
  }
}

/** Events are parted by an empty line, and each carries its data in one line. */
async function listen(url: string, tell: (data: string) => void, signal: AbortSignal) {
  const { body } = await fetch(url, { headers: { accept: 'text/event-stream' }, signal });
  const reader = body!.getReader();
  const decoder = new TextDecoder();
  let text = '';
  for (;;) {
    const { done, value } = await reader.read();
    if (done) return;
    text += decoder.decode(value, { stream: true });
    const lines = text.split('\n');
    text = lines.pop()!;
    for (const line of lines) if (line.startsWith('data: ')) tell(line.slice('data: '.length));
  }
}
