/** Hears what a server tells as it happens, for as long as the connection can be had. Returns how to stop. */
export function followServerEvents(url: string, tell: (data: string) => void): () => void {
  const source = new EventSource(url);
  source.addEventListener('message', ({ data }) => tell(data));
  return () => source.close();
}
