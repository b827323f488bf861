/** Gives the way to tell the other open tabs of the app something. `hear` gets what they tell. */
export function joinTabs<News>(name: string, hear: (news: News) => void): (news: News) => void {
  if (!('BroadcastChannel' in globalThis)) return () => undefined;
  const channel = new BroadcastChannel(name);
  channel.addEventListener('message', ({ data }: MessageEvent<News>) => hear(data));
  return (news) => channel.postMessage(news);
}
